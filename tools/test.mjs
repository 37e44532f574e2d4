import {runSteps} from './steps.mjs';

await runSteps({
  types: 'tsc --noEmit',
  lint: 'biome check . --error-on-warnings',
  'unit tests': 'jest --selectProjects unit',
  journeys: ['npm run build', 'jest --selectProjects journeys'],
});
