const Phone = require('@react-native/jest-preset/jest/react-native-env');

/*
 * A worker of the test runner ends by itself once it has nothing left to do. Node would then take the memory of all its
 * test files apart piece by piece, for longer than the runner waits: it kills the worker and blames the tests. Whoever
 * leaves for good need not tidy up.
 */
if (process.send) process.once('exit', () => process.exit());

module.exports = Phone;
