import {flipSwitch, followLink, followReading, type Reduce, readAgain} from '@/entities/appliance';
import {isAtWork, isNotRefused} from '@/entities/cooking';
import type {Oven, OvenEvent, OvenTraits} from './oven';
import type {OvenProgramState} from './program';
import {takeReading} from './read';
import {takeRecipe} from './recipe';

/** The rules of an oven's control page. */
export const reduceOven: Reduce<Oven, OvenEvent, OvenTraits, OvenProgramState | null> = (
  oven,
  event,
  traits,
) => {
  switch (event.type) {
    case 'link':
      return {state: {...oven, ...followLink(event.state)}};
    case 'read':
      return followReading(oven, event.reading, reading => takeReading(oven, reading, traits));

    case 'flip':
      return flipSwitch(oven, event);
    case 'light': {
      const isLight = !oven.isLight;
      return {
        state: oven,
        steps: [{send: 'SetisLight', values: {isLight}, needs: 'success'}],
        done: oven => ({state: {...oven, isLight}}),
      };
    }
    case 'start':
      if (isAtWork(oven)) return {state: oven};
      return {
        state: oven,
        steps: [{send: 'Start', needs: isNotRefused}],
        // It can be stopped at once: behind a gateway the next reading takes seconds.
        done: oven => readAgain({...oven, status: 'HEAT_TO_TEMP'}),
        // It may heat all the same, if only the answer was lost.
        failed: readAgain,
      };
    case 'stop':
      return {state: oven, steps: [{send: 'Stop', needs: isNotRefused}], done: readAgain};
    case 'takeRecipe':
      return takeRecipe(oven, event, traits);
  }
};
