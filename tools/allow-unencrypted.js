// The developer tool's mock server speaks plain HTTP, which Android allows only an app that asks for it. Those of the stores
// never do.
const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins');

module.exports = config =>
  withAndroidManifest(config, given => {
    const {$: application} = AndroidConfig.Manifest.getMainApplicationOrThrow(given.modResults);
    const isInternal = process.env.EXPO_PUBLIC_APP_VARIANT === 'INTERNAL';
    application['android:usesCleartextTraffic'] = String(isInternal);
    return given;
  });
