// The generated Android project must ask for these permissions and no others.
import {readFileSync} from 'node:fs';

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
  'USE_EXACT_ALARM',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];

const manifest = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
/**
 * Entries with `tools:node="remove"` only take a permission out, so they do not count as asked
 * for. The rest are cut to the word after `android.permission.`, to compare with the list above.
 */
const asked = [...manifest.matchAll(/<uses-permission(?:-sdk-23)? ([^>]*)>/g)]
  .filter(([, attributes]) => !attributes.includes('tools:node="remove"'))
  .map(([, attributes]) => attributes.match(/android\.permission\.(\w+)/)?.[1]);

const missing = expected.filter(name => !asked.includes(name));
const extra = asked.filter(name => !expected.includes(name));
if (missing.length || extra.length) {
  console.error(`Missing: ${missing.join(', ') || 'none'}. Not expected: ${extra.join(', ') || 'none'}.`);
  process.exit(1);
}

// The attribute must be there and say false: a manifest without it fails, too.
// tools/allow-unencrypted.js writes "true" for the INTERNAL variant, so a project generated for
// that one does not pass.
if (!manifest.includes('android:usesCleartextTraffic="false"')) {
  console.error('An app for the stores may send nothing unencrypted.');
  process.exit(1);
}

// Both texts must be there. Of the extraction rules only the presence is checked, not what they
// name.
if (!['android:allowBackup="false"', 'android:dataExtractionRules='].every(text => manifest.includes(text))) {
  console.error("The phone's backup, or the owner's next phone, would take personal data along.");
  process.exit(1);
}
