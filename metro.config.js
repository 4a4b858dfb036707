const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the file that names it loads: the start stays short.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Shortening turns methods into arrow functions. An asynchronous one that takes `{ … }` reads nothing there on phones,
// whose engine compiles it wrongly; Babel mends only those that it sees.
config.transformer.minifierConfig.compress.arrows = false;

// Finished code is kept between builds, the sandbox's address in it: a release must never find that copy.
config.cacheVersion = `${config.cacheVersion ?? ''}:${process.env.EXPO_PUBLIC_SANDBOX ?? 'release'}`;

config.transformer.asyncRequireModulePath = require.resolve('./scripts/importShared.js');

// It reads style sheets out of picture files. The codes that the app draws have no such picture in them.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-svg/css' ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
