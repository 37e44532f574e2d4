import {type ApplianceEvent, become, flipSwitch, followLink, readAgain} from '@/entities/appliance';
import type {MultiCooker, MultiCookerEvent, MultiCookerModel, MultiCookerOutcome} from './multi-cooker';
import {isObeyed} from './orders';
import {readMultiCooker} from './read';
import {takeRecipe} from './recipe';

/** The rules of a multicooker, on its page and on its card. */
export const reduceMultiCooker = (
  cooker: MultiCooker,
  event: MultiCookerEvent | ApplianceEvent,
  model: MultiCookerModel,
): MultiCookerOutcome => {
  const isViaCloud = model.carrier === 'cloud';
  switch (event.type) {
    case 'link':
      return {state: {...cooker, ...followLink(event.state)}};
    case 'read':
      return readMultiCooker(cooker, event.reading, model);

    case 'flip':
      return {...flipSwitch(cooker, event), done: isViaCloud ? readAgain : undefined};
    case 'hearSound':
      return {state: {...cooker, isSound: event.isSound}};

    case 'start':
      return {
        state: cooker,
        steps: [{send: 'Start', needs: isObeyed(model.model)}],
        done: isViaCloud ? readAgain : become('ON'),
      };
    case 'stop':
      return {
        state: cooker,
        steps: [{send: 'Stop', needs: isObeyed(model.model)}],
        done: isViaCloud ? readAgain : become('READY'),
      };
    case 'takeRecipe':
      return takeRecipe(cooker, event, model);
  }
};
