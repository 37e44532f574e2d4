const {withSentryResolver} = require('@sentry/react-native/metro');
const {getDefaultConfig} = require('expo/metro-config');

// The crash reporter can record the pages of a browser. A phone never does, and leaves that out.
const config = withSentryResolver(getDefaultConfig(__dirname), false);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});

// Settings are written into the code: what was built with others must not be taken from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
