import {
  type ApplianceEvent,
  become,
  changeSetting,
  flipSwitch,
  followLink,
  readAgain,
  type Step,
} from '@/entities/appliance';
import type {Kettle, KettleEvent, KettleModel, KettleOutcome, KettleSettings} from './kettle';
import {type KettleKind, kettleKinds} from './kinds';
import {readKettle} from './read';

/** The rules of a kettle, on its page and on its card. */
export const reduceKettle = (
  kettle: Kettle,
  event: KettleEvent | ApplianceEvent,
  model: KettleModel,
): KettleOutcome => {
  const {viaCloud, neutralBoilTime} = kettleKinds[model.kind];
  switch (event.type) {
    case 'link': {
      const isUnread = kettle.isUnread || event.state === 'ready';
      return {state: {...kettle, ...followLink(event.state), isUnread}};
    }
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
      return changeSettings(kettle, {boilTime: neutralBoilTime + event.value}, model);

    case 'flip':
      return {...flipSwitch(kettle, event), done: viaCloud && readAgain};

    case 'start':
      // The next reading may find another program at work already, and never see the kettle idle.
      return starts[model.kind]({...kettle, isKeepingWarm: false}, model);
    case 'stop':
      return viaCloud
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
  const {done, ...outcome} = changeSetting(kettle, 'settings', choice, programSteps(kettle, choice, model));
  return {...outcome, done: kettle => done({...kettle, program: programOf(choice, model)})};
};

const programOf = (settings: KettleSettings, model: KettleModel) =>
  boils(settings, model) ? 'BOIL' : 'HEAT';

/** Whether the water is to boil, also if it is to cool to a temperature afterwards and be kept at that. */
export const boils = ({temperature, presetId}: KettleSettings, model: KettleModel) =>
  temperature === 0 ||
  (kettleKinds[model.kind].boilsFirst && model.isHeatingWithBoiling) ||
  model.presets.some(({id, isBoiling}) => id === presetId && isBoiling);

/** Tells the kettle what to do at its next start. */
const programSteps = (kettle: Kettle, settings: KettleSettings, model: KettleModel): Step[] => {
  const {kettleProgramMap, kettlePaletteIDMap, kind} = model;
  if (kettleKinds[kind].keeps.length > 0) return endLight(kettle);
  const values = {
    program: kettleProgramMap[programOf(settings, model)],
    paletteID: kettlePaletteIDMap.BOIL_LIGHT,
    temperature: settings.temperature,
    boilingDuration: settings.boilTime,
  };
  return [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}];
};

const endLight = ({program}: Kettle) => (program === 'LIGHT' ? [STOP_LIGHT] : []);

/** The night light is a program too; the kettle drops the next one when it follows at once. */
export const STOP_LIGHT: Step = {send: 'Stop', pause: 100};

const starts: Record<KettleKind, (kettle: Kettle, model: KettleModel) => KettleOutcome> = {
  usual: (kettle, model) => ({
    state: kettle,
    steps: [
      ...(kettle.program === 'LIGHT' ? programSteps(kettle, kettle.settings.shown, model) : []),
      {send: 'Start', needs: 'success'},
    ],
    done: become('ON'),
  }),

  e420v: (kettle, model) => {
    const settings = kettle.settings.shown;
    const values = {
      program: model.kettleProgramMap[programOf(settings, model)],
      temperature: settings.temperature,
      isBlocked: kettle.isBlocked,
    };
    return {
      state: kettle,
      steps: [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}],
      done: become('ON'),
    };
  },

  wifi: (kettle, model) => {
    const state = {...kettle, isAhead: true};
    const steps = cloudStart(kettle, model);
    return boils(kettle.settings.shown, model)
      ? {state: {...state, status: 'ON'}, steps, failed: become(kettle.status)}
      : {state, steps, done: become('ON')};
  },

  wifiCard: (kettle, model) => ({
    state: {...kettle, status: 'ON', isLoading: false},
    steps: cloudStart(kettle, model),
    failed: become(kettle.status),
  }),
};

const cloudStart = ({settings: {shown}}: Kettle, model: KettleModel): Step[] => {
  const {temperature: warmTemperature, boilTime: boilingDuration} = shown;
  return boils(shown, model)
    ? [{send: 'StartBoil', values: {warmTemperature, boilingDuration}}]
    : [{send: 'StartHeating', values: {warmTemperature}}];
};
