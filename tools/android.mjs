// Builds the app for a phone.
import {spawnSync} from 'node:child_process';

const needed = {
  ANDROID_HOME: 'the folder of the Android SDK',
  EXPO_PUBLIC_CLOUD_URL_PROD: "the address of the maker's cloud",
};

for (const [name, what] of Object.entries(needed)) {
  if (process.env[name]) continue;
  console.error(`${name} is not set: it names ${what}.`);
  process.exit(1);
}

const build = 'expo prebuild --platform android --no-install && cd android && ./gradlew assembleRelease';
process.exit(
  spawnSync(build, {shell: true, stdio: 'inherit', env: {SENTRY_DISABLE_AUTO_UPLOAD: 'true', ...process.env}})
    .status ?? 1,
);
