import {type ApplianceEvent, flipSwitch, followLink, readAgain} from '@/entities/appliance';
import type {MultiCooker, MultiCookerEvent, MultiCookerOutcome, MultiCookerTraits} from './multi-cooker';
import {isObeyed} from './orders';
import {readMultiCooker, standBy} from './read';
import {takeRecipe} from './recipe';
import {WORKING_STATUSES} from './states';

/** The rules of a multicooker, on its page and on its card. */
export const reduceMultiCooker = (
  cooker: MultiCooker,
  event: MultiCookerEvent | ApplianceEvent,
  traits: MultiCookerTraits,
): MultiCookerOutcome => {
  const isViaCloud = traits.carrier === 'cloud';
  switch (event.type) {
    case 'link':
      return {state: {...cooker, ...followLink(event.state)}};
    case 'read':
      return readMultiCooker(cooker, event.reading, traits);

    case 'flip':
      return flipSwitch(cooker, event, isViaCloud);
    case 'hearSound':
      return {state: {...cooker, isSound: event.isSound}};

    case 'start':
      // Offered by a page that was opened while the first was on its way: it would be refused.
      if (WORKING_STATUSES.includes(cooker.status)) return {state: cooker};
      return {
        state: cooker,
        steps: [{send: 'Start', needs: isObeyed(traits.model)}],
        // It can be stopped at once: through the cloud the next reading may take seconds.
        done: cooker => ({state: {...cooker, status: 'ON'}, isReadAgain: isViaCloud}),
      };
    case 'stop':
      return {
        state: cooker,
        steps: [{send: 'Stop', needs: isObeyed(traits.model)}],
        done: isViaCloud ? readAgain : cooker => standBy(cooker, traits),
      };
    case 'takeRecipe':
      return takeRecipe(cooker, event, traits);
  }
};
