import {
  type ApplianceEvent,
  become,
  changeSetting,
  createSetting,
  flipSwitch,
  followLink,
  type Step,
} from '@/entities/appliance';
import type {Kettle, KettleEvent, KettleOutcome, KettleSettings, KettleTraits} from './kettle';
import {type KettleKind, kettleKinds} from './kinds';
import {readKettle} from './read';

/** The rules of a kettle, on its page and on its card. */
export const reduceKettle = (
  kettle: Kettle,
  event: KettleEvent | ApplianceEvent,
  traits: KettleTraits,
): KettleOutcome => {
  const {viaCloud, neutralBoilTime} = kettleKinds[traits.kind];
  switch (event.type) {
    case 'link': {
      const isUnread = kettle.isUnread || event.state === 'ready';
      return {state: {...kettle, ...followLink(event.state), isUnread}};
    }
    case 'read': {
      const outcome = readKettle(kettle, event.reading, traits);
      // A start has been obeyed, even if its answer is late or lost. A page that shows so before tells nothing.
      const isHeating = outcome.state.status === 'ON' && kettle.status !== 'ON';
      const isSeen = isHeating && kettle.underWay === 'start' && !kettle.isStartedAnew;
      return isSeen
        ? {...outcome, ...sendNext({...outcome.state, underWay: undefined}, traits), isUnasked: false}
        : outcome;
    }

    case 'setTemperature':
      return changeSettings(kettle, {temperature: degreesOf(event.value), presetId: null}, traits);
    case 'selectPreset': {
      const {value} = traits.presets.find(({id}) => id === event.id) ?? {};
      return value === undefined
        ? {state: kettle}
        : changeSettings(kettle, {temperature: degreesOf(value), presetId: event.id}, traits);
    }
    case 'setHardness':
      return changeSettings(kettle, {boilTime: neutralBoilTime + event.value}, traits);

    case 'flip':
      return flipSwitch(kettle, event, viaCloud !== undefined);

    case 'start':
      // The next reading may find another program at work already, and never see the kettle idle.
      return order(
        'start',
        start({...kettle, isKeepingWarm: false, isStartedAnew: kettle.underWay === 'stop'}, traits),
      );
    case 'stop':
      return order('stop', stop(kettle, traits));
  }
};

/** The page shows boiling as 100 degrees. */
const degreesOf = (value: number) => (value === 100 ? 0 : value);

const changeSettings = (
  {next, ...kettle}: Kettle,
  change: Partial<KettleSettings>,
  traits: KettleTraits,
): KettleOutcome => {
  const choice = {...(next ?? kettle.settings.shown), ...change};
  if (kettle.underWay === 'start') return {state: {...kettle, next: choice}};
  const {done, ...outcome} = changeSetting(kettle, 'settings', choice, programSteps(kettle, choice, traits));
  return {...outcome, done: kettle => done({...kettle, program: programOf(choice, traits)})};
};

const programOf = (settings: KettleSettings, traits: KettleTraits) =>
  boils(settings, traits) ? 'BOIL' : 'HEAT';

/** Whether the water is to boil, also if it is to cool to a temperature afterwards and be kept at that. */
export const boils = ({temperature, presetId}: KettleSettings, traits: KettleTraits) =>
  temperature === 0 ||
  (kettleKinds[traits.kind].boilsFirst && traits.isHeatingWithBoiling) ||
  traits.presets.some(({id, isBoiling}) => id === presetId && isBoiling);

/** Tells the kettle what to do at its next start, or from now on if it heats. */
const programSteps = (kettle: Kettle, settings: KettleSettings, traits: KettleTraits): Step[] => {
  const {kettleProgramMap, kettlePaletteIDMap, kind} = traits;
  if (kettleKinds[kind].keeps.length > 0) {
    if (kettle.status !== 'ON' || kettle.underWay === 'stop') return endLight(kettle);
    return starts[kind]({...kettle, settings: createSetting(settings)}, traits).steps ?? [];
  }
  const values = {
    program: kettleProgramMap[programOf(settings, traits)],
    paletteID: kettlePaletteIDMap.BOIL_LIGHT,
    temperature: settings.temperature,
    boilingDuration: settings.boilTime,
  };
  return [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}];
};

const endLight = ({program}: Kettle) => (program === 'LIGHT' ? [STOP_LIGHT] : []);

/**
 * The night light is a program too; the kettle drops the next one when it follows at once. An idle kettle may name the light
 * still, and refuse to stop: that must not keep it from being started.
 */
export const STOP_LIGHT: Step = {send: 'Stop', pause: 100};

/** The page waits for what becomes of a start or a stop, unless another follows: then that alone counts. */
const order = (
  underWay: 'start' | 'stop',
  {state, done = keep, failed = keep, ...outcome}: KettleOutcome,
): KettleOutcome => {
  const orders = state.orders + 1;
  const ifLatest = (end: typeof keep) => (kettle: Kettle, ending?: string) => {
    if (kettle.orders !== orders) return {state: kettle};
    // Overtaken by another page: what was chosen here would heat the kettle again after a stop there.
    const next = ending === 'overtaken' ? undefined : kettle.next;
    return end({...kettle, next, underWay: undefined});
  };
  return {...outcome, state: {...state, orders, underWay}, done: ifLatest(done), failed: ifLatest(failed)};
};

const keep = (state: Kettle): KettleOutcome => ({state});

const start = (kettle: Kettle, traits: KettleTraits): KettleOutcome => {
  const {done = keep, failed = keep, ...outcome} = starts[traits.kind](kettle, traits);
  return {
    ...outcome,
    done: kettle => sendNext({...done(kettle).state, program: undefined}, traits),
    // It may heat all the same, if only the answer was lost: the next reading counts.
    failed: kettle => sendNext({...failed(kettle).state, isAhead: false}, traits),
  };
};

/** What was chosen last goes out after the start, which it would have ended, or the stop that has overtaken it. */
const sendNext = (kettle: Kettle, traits: KettleTraits): KettleOutcome =>
  kettle.next ? changeSettings({...kettle, program: undefined}, kettle.next, traits) : {state: kettle};

const stop = (kettle: Kettle, traits: KettleTraits): KettleOutcome => {
  const {status, settings} = kettle;
  const {viaCloud} = kettleKinds[traits.kind];
  // A choice that is still under way is overtaken by the stop, as any order is.
  const next = kettle.next ?? (settings.unanswered > 0 ? settings.shown : undefined);
  return {
    state: {...kettle, next, status: viaCloud ? 'READY' : status},
    steps: [{send: 'Stop', needs: viaCloud ? 'anything' : 'success'}],
    done: kettle => ({
      ...sendNext({...kettle, status: 'READY'}, traits),
      isReadAgain: viaCloud !== undefined,
    }),
    // It may have stopped all the same: what was chosen would heat it again.
    failed: ({next, ...kettle}) => ({state: viaCloud ? {...kettle, status} : kettle}),
  };
};

const starts: Record<KettleKind, (kettle: Kettle, traits: KettleTraits) => KettleOutcome> = {
  usual: (kettle, traits) => ({
    state: kettle,
    steps: [
      ...(kettle.program === 'LIGHT' ? programSteps(kettle, kettle.settings.shown, traits) : []),
      {send: 'Start', needs: 'success'},
    ],
    done: become('ON'),
  }),

  e420v: (kettle, traits) => {
    const settings = kettle.settings.shown;
    const values = {
      program: traits.kettleProgramMap[programOf(settings, traits)],
      temperature: settings.temperature,
      isBlocked: kettle.isBlocked,
    };
    return {
      state: kettle,
      steps: [...endLight(kettle), {send: 'SetFullProgram', values, needs: 'success'}],
      done: become('ON'),
    };
  },

  wifi: (kettle, traits) => {
    const state = {...kettle, isAhead: true};
    const steps = cloudStart(kettle, traits);
    return boils(kettle.settings.shown, traits)
      ? {state: {...state, status: 'ON'}, steps, done: become('ON'), failed: become(kettle.status)}
      : {state, steps, done: become('ON')};
  },

  wifiCard: (kettle, traits) => ({
    state: {...kettle, status: 'ON', isLoading: false},
    steps: cloudStart(kettle, traits),
    done: become('ON'),
    failed: become(kettle.status),
  }),
};

const cloudStart = ({settings: {shown}}: Kettle, traits: KettleTraits): Step[] => {
  const {temperature: warmTemperature, boilTime: boilingDuration} = shown;
  return boils(shown, traits)
    ? [{send: 'StartBoil', values: {warmTemperature, boilingDuration}}]
    : [{send: 'StartHeating', values: {warmTemperature}}];
};
