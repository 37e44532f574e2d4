import {runSteps} from './steps.mjs';

await runSteps({
  types: 'tsc --noEmit',
  lint: 'biome check . --error-on-warnings',
  'unit tests': 'jest --selectProjects unit',
  journeys: ['node tools/build.mjs', 'node tools/build.mjs stories', 'jest --selectProjects journeys'],
});
