import {
  type ApplianceEvent,
  become,
  choose,
  flipSwitch,
  followLink,
  readAgain,
  settle,
} from '@/entities/appliance';
import type {Kettle, KettleEvent, KettleModel, KettleOutcome, KettleSettings} from './kettle';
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
      return changeSettings(kettle, {temperature: degreesOf(event.value), presetId: null}, model);
    case 'selectPreset': {
      const {value} = model.presets.find(({id}) => id === event.id) ?? {};
      return value === undefined
        ? {state: kettle}
        : changeSettings(kettle, {temperature: degreesOf(value), presetId: event.id}, model);
    }
    case 'setHardness':
      return changeSettings(kettle, {boilTime: kettleKinds[model.kind].neutralBoilTime + event.value}, model);

    case 'flip':
      return {...flipSwitch(kettle, event), done: isWiFi ? readAgain : undefined};

    case 'start':
      // The next reading may find another program at work already, and never see the kettle idle.
      return startOrders[model.kind]({...kettle, isKeepingWarm: false}, model);
    case 'stop':
      return isWiFi
        ? {
            state: {...kettle, status: 'READY'},
            steps: [{send: 'Stop'}],
            done: readAgain,
            failed: become(kettle.status),
          }
        : {state: kettle, steps: [{send: 'Stop', needs: 'success'}], done: become('READY')};
  }
};

/** The page shows boiling as 100 degrees. */
const degreesOf = (value: number) => (value === 100 ? 0 : value);

const changeSettings = (
  kettle: Kettle,
  change: Partial<KettleSettings>,
  model: KettleModel,
): KettleOutcome => {
  const choice = {...kettle.settings.shown, ...change};
  return {
    state: {...kettle, settings: choose(kettle.settings, choice)},
    steps: programSteps(kettle, choice, model),
    done: kettle => ({
      state: {
        ...kettle,
        settings: settle(kettle.settings, choice),
        program: boils(choice, model) ? 'BOIL' : 'HEAT',
      },
    }),
    failed: kettle => ({state: {...kettle, settings: settle(kettle.settings)}}),
  };
};
