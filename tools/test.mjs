// All that must hold. With "phones" also the phones' half, as far as it can be checked without their SDKs; with any other
// words only the tests that Jest finds by them, of all kinds.
import {runSteps} from './steps.mjs';

const checks = {
  types: 'tsc --noEmit',
  lint: 'biome check . --error-on-warnings',
};

const everywhere = {
  ...checks,
  'unit tests': 'jest --selectProjects unit',
  journeys: 'jest --selectProjects journeys',
  phone: 'jest --selectProjects phone',
};

const phones = {
  'iOS bundle': 'expo export --platform ios --output-dir build/ios',
  'Android project': [
    'EXPO_PUBLIC_APP_VARIANT=INTERNAL expo prebuild --platform android --clean --no-install',
    `grep -q 'usesCleartextTraffic="true"' android/app/src/main/AndroidManifest.xml`,
    'EXPO_PUBLIC_APP_VARIANT=EXTERNAL expo prebuild --platform android --no-install', // what is there already is built upon
    'node tools/check-permissions.mjs',
    'test -f android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml', // else the phone shows Android's own icon
    // The app's own native code: without it a phone with mobile data can't set up a Wi-Fi appliance, and a line to the
    // cloud that has died blocks every request for minutes.
    'expo-modules-autolinking resolve --platform android --json | grep -q WifiRouteModule',
    'expo-modules-autolinking resolve --platform android --json | grep -q LineCheckPackage',
  ],
};

const words = process.argv.slice(2);
const forShell = word => (process.platform === 'win32' ? `"${word}"` : `'${word.replaceAll("'", `'\\''`)}'`);

if (words.length === 0) await runSteps(everywhere);
else if (words[0] === 'phones') await runSteps({...everywhere, ...phones});
else await runSteps({...checks, tests: `jest ${words.map(forShell).join(' ')}`});
