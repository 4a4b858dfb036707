// No hospital is there: a time that is read by the wrong clock is another one.
process.env.TZ = 'America/New_York';

/** Packages that ship as modules, which the test runner reads only after a transformation. */
const MODULES = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'react-native-.*',
  '@react-native-.*',
  'expo(nent)?',
  'expo-.*',
  '@expo(nent)?',
  '@expo-google-fonts',
  '@react-navigation',
  '@gorhom',
  '@native-html',
  '@noble',
  '@reduxjs',
  'immer',
  'react-redux',
  'redux-thunk',
  'reselect',
].join('|');

module.exports = {
  preset: 'jest-expo/ios',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/sandbox/**/*.test.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testEnvironment: '<rootDir>/scripts/jest.environment.js',
  // Each test file leaves some memory behind: a worker that holds too much starts anew.
  workerIdleMemoryLimit: '512MB',
  setupFiles: ['<rootDir>/scripts/jest.setup.js'],
  transformIgnorePatterns: [`/node_modules/(?!(${MODULES})(/|$))`],
  // Cold caches on a busy machine are slow, not wrong.
  testTimeout: 30_000,
  cacheDirectory: '<rootDir>/.cache/jest',
};
