// All that must hold. With "android" also the phone's half, as far as it can be checked without an Android SDK.
import {runSteps} from './steps.mjs';

const everywhere = {
  types: 'tsc --noEmit',
  lint: 'biome check . --error-on-warnings',
  'unit tests': 'jest --selectProjects unit',
  journeys: 'jest --selectProjects journeys',
};

const android = {
  'Android bundle': 'expo export --platform android --output-dir build/android',
  'Android project': [
    'expo prebuild --platform android --clean --no-install',
    'node tools/check-permissions.mjs',
  ],
};

await runSteps(process.argv[2] === 'android' ? {...everywhere, ...android} : everywhere);
