import {type ApplianceEvent, flipSwitch, followLink} from '@/entities/appliance';
import {
  type Kettle,
  type KettleEvent,
  type KettleModel,
  type KettleOutcome,
  type KettleSettings,
  wantedSettings,
} from './kettle';
import {kettleKinds} from './kinds';
import {boils, programSteps, startOrders} from './orders';
import {readKettle} from './read';

/** The rules of a kettle's page. */
export const reduceKettle = (
  kettle: Kettle,
  event: KettleEvent | ApplianceEvent,
  model: KettleModel,
): KettleOutcome => {
  const isWiFi = model.kind === 'wifi';
  switch (event.type) {
    case 'link':
      return {
        state: {
          ...kettle,
          ...followLink(event.state),
          isUnread: kettle.isUnread || event.state === 'ready',
        },
      };
    case 'read':
      return readKettle(kettle, event.reading, model);

    case 'setTemperature':
      return choose(kettle, {temperature: degreesOf(event.value), presetId: null}, model);
    case 'selectPreset': {
      const {value} = model.presets.find(({id}) => id === event.id) ?? {};
      return value === undefined
        ? {state: kettle}
        : choose(kettle, {temperature: degreesOf(value), presetId: event.id}, model);
    }
    case 'setHardness':
      return choose(kettle, {boilTime: kettleKinds[model.kind].neutralBoilTime + event.value}, model);
    case 'chosen':
      return {
        state: {
          ...answer(kettle),
          settings: event.choice,
          program: boils(event.choice, model) ? 'BOIL' : 'HEAT',
        },
      };
    case 'refused':
      return {state: answer(kettle)};

    case 'flip':
      return {...flipSwitch(kettle, event), done: isWiFi ? {type: 'changed'} : undefined};

    case 'start':
      return startOrders[model.kind](kettle, model);
    case 'started':
      return {state: {...kettle, status: 'ON'}};
    case 'stop':
      return isWiFi
        ? {state: {...kettle, status: 'READY'}, steps: [{send: 'Stop'}], done: {type: 'changed'}}
        : {state: kettle, steps: [{send: 'Stop', needs: 'success'}], done: {type: 'stopped'}};
    case 'stopped':
      return {state: {...kettle, status: 'READY'}};
    case 'changed':
      return {state: kettle, isReadAgain: true};
  }
};

/** The page shows boiling as 100 degrees. */
const degreesOf = (value: number) => (value === 100 ? 0 : value);

const choose = (kettle: Kettle, settings: Partial<KettleSettings>, model: KettleModel): KettleOutcome => {
  const choice = {...wantedSettings(kettle), ...settings};
  return {
    state: {...kettle, choice, unanswered: kettle.unanswered + 1},
    steps: programSteps(kettle, choice, model),
    done: {type: 'chosen', choice},
    failed: {type: 'refused', choice},
  };
};

/** The last answer to come ends the show of what was chosen. */
const answer = (kettle: Kettle): Kettle => {
  const unanswered = kettle.unanswered - 1;
  return {...kettle, unanswered, choice: unanswered > 0 ? kettle.choice : null};
};
