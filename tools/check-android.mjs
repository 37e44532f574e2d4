// The phone's half, as far as it can be checked without an Android SDK: the bundle, and the project with its permissions.
import {readFileSync, rmSync} from 'node:fs';
import {runSteps} from './steps.mjs';

// The script has two uses. Without an argument it runs the steps below, one of which starts it
// once more with "permissions"; that comes after `expo prebuild` in its list, since it reads the
// manifest which prebuild writes.
if (process.argv[2] === 'permissions') checkPermissions();
else {
  await runSteps({
    'Android bundle': 'expo export --platform android --output-dir build/android',
    'Android project': [
      'expo prebuild --platform android --clean --no-install',
      'node tools/check-android.mjs permissions',
    ],
  });
  rmSync('build/android', {recursive: true, force: true});
}

function checkPermissions() {
  const manifest = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
  // Takes the attributes of each permission tag, also of the `-sdk-23` kind, and leaves out those
  // marked for removal. `android:name="android.permission.VIBRATE"` becomes VIBRATE; a name
  // outside `android.permission` becomes undefined, which is not expected and fails the check.
  const asked = [...manifest.matchAll(/<uses-permission(?:-sdk-23)? ([^>]*)>/g)]
    .filter(([, attributes]) => !attributes.includes('tools:node="remove"'))
    .map(([, attributes]) => attributes.match(/android\.permission\.(\w+)/)?.[1]);
  const expected = [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ];
  const missing = expected.filter(name => !asked.includes(name));
  const extra = asked.filter(name => !expected.includes(name));
  // Both ways count: a permission that is lost fails the check just as one that a library brings
  // along.
  if (!missing.length && !extra.length) return;
  console.error(
    `Permissions of the Android project: missing ${missing.join(', ') || 'none'}; not expected ${extra.join(', ') || 'none'}`,
  );
  process.exit(1);
}
