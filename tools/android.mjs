// Builds the app for a phone.
import {spawnSync} from 'node:child_process';

const needed = {
  ANDROID_HOME: 'the folder of the Android SDK',
  EXPO_PUBLIC_CLOUD_URL_PROD: "the address of the maker's cloud",
  EXPO_PUBLIC_CAPTCHA_SCRIPT_URL: "the address of the captcha service's script",
  EXPO_PUBLIC_CAPTCHA_SITE_KEY: "the app's key with the captcha service",
  EXPO_PUBLIC_PRIVACY_POLICY_URL: 'the address of the privacy policy',
  EXPO_PUBLIC_SHARE_LINK_HOST: 'the host of the links to shared devices',
};

const missing = Object.entries(needed).filter(([name]) => !process.env[name]);
for (const [name, what] of missing) console.error(`${name} is not set: it names ${what}.`);
if (missing.length > 0) process.exit(1);

const build = 'expo prebuild --platform android --no-install && cd android && ./gradlew assembleRelease';
process.exit(
  spawnSync(build, {shell: true, stdio: 'inherit', env: {SENTRY_DISABLE_AUTO_UPLOAD: 'true', ...process.env}})
    .status ?? 1,
);
