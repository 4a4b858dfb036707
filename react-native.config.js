const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** As in app.config.ts: without these files nothing can be reported. */
const hasServices = ['google-services.json', 'GoogleService-Info.plist'].every((file) =>
  existsSync(join(__dirname, file)),
);

/** Its build step for iPhones fails when they are missing. */
const crashReports = { '@react-native-firebase/crashlytics': { platforms: { ios: null } } };

module.exports = { dependencies: hasServices ? {} : crashReports };
