// Builds the app for a phone.
import {spawnSync} from 'node:child_process';
import {readFileSync, rmSync} from 'node:fs';

const read = path => JSON.parse(readFileSync(path, 'utf8'));

const needed = {ANDROID_HOME: 'the folder of the Android SDK', ...read('tools/phone-settings.json')};
const complaints = Object.entries(needed)
  .filter(([name]) => !process.env[name])
  .map(([name, what]) => `${name} is not set: it names ${what}.`);

// The app would say nothing but that it has no connection.
for (const [name, address] of Object.entries(process.env)) {
  const isAsked = /^EXPO_PUBLIC_(CLOUD_URL_\w+|CAPTCHA_SCRIPT_URL|PRIVACY_POLICY_URL)$/.test(name);
  if (isAsked && address && !/^https:\/\//i.test(address))
    complaints.push(`${name} does not begin with https://: the phone would not let the app reach it.`);
}

// With a key of another form the app ends a few seconds after each start.
const {client} = read('google-services.json');
if (!client.every(({api_key}) => /^A[\w-]{38}$/.test(api_key[0]?.current_key)))
  complaints.push(
    "google-services.json holds no valid key: put the file in its place that your app's page in the Firebase console offers.",
  );

for (const complaint of complaints) console.error(complaint);
if (complaints.length > 0) process.exit(1);

// Gradle would keep a bundle of the same sources, though other settings are written into it.
rmSync('android/app/build/generated/assets', {recursive: true, force: true});

const build = 'expo prebuild --platform android --no-install && cd android && ./gradlew assembleRelease';
process.exit(
  spawnSync(build, {shell: true, stdio: 'inherit', env: {SENTRY_DISABLE_AUTO_UPLOAD: 'true', ...process.env}})
    .status ?? 1,
);
