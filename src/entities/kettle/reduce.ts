import {type ApplianceEvent, changeSetting, flipSwitch, followLink} from '@/entities/appliance';
import type {Kettle, KettleEvent, KettleOutcome, KettleSettings, KettleTraits} from './kettle';
import {kettleKinds} from './kinds';
import {readKettle} from './read';
import {choiceSteps, programOf, starts} from './steps';

/** The rules of a kettle, on its page and on its card. */
export const reduceKettle = (
  kettle: Kettle,
  event: KettleEvent | ApplianceEvent,
  traits: KettleTraits,
): KettleOutcome => {
  const {viaCloud, neutralBoilTime} = kettleKinds[traits.kind];
  switch (event.type) {
    case 'link': {
      const next = {...kettle, ...followLink(event.state)};
      return {state: {...next, isUnread: kettle.isUnread || next.status === 'NOT_AVAILABLE'}};
    }
    case 'read': {
      const {status, underWay} = kettle;
      const outcome = readKettle(kettle, event.reading, traits);
      const beginsToHeat = status !== 'ON' && outcome.state.status === 'ON';
      // Then it has obeyed, even if its answer is late or lost.
      const isStarted = beginsToHeat && underWay?.order === 'start' && !underWay.isAfterStop;
      return isStarted ? {...outcome, ...goOn(outcome.state, traits), isUnasked: false} : outcome;
    }

    case 'setTemperature':
      return choose(kettle, {temperature: degreesOf(event.value), presetId: null}, traits);
    case 'selectPreset': {
      const {value} = traits.presets.find(({id}) => id === event.id) ?? {};
      return value === undefined
        ? {state: kettle}
        : choose(kettle, {temperature: degreesOf(value), presetId: event.id}, traits);
    }
    case 'setHardness':
      return choose(kettle, {boilTime: neutralBoilTime + event.value}, traits);

    case 'flip':
      return flipSwitch(kettle, event, viaCloud !== undefined);
    case 'start':
      return start(kettle, traits);
    case 'stop':
      return stop(kettle, traits);
  }
};

/** The page shows boiling as 100 degrees. */
const degreesOf = (value: number) => (value === 100 ? 0 : value);

const choose = (kettle: Kettle, change: Partial<KettleSettings>, traits: KettleTraits): KettleOutcome => {
  const {underWay, settings} = kettle;
  const choice = {...(underWay?.next ?? settings.shown), ...change};
  if (underWay?.order === 'start') return {state: {...kettle, underWay: {...underWay, next: choice}}};
  const page: Kettle = {...kettle, underWay: underWay && {...underWay, next: undefined}};
  const {done, ...outcome} = changeSetting(page, 'settings', choice, choiceSteps(page, choice, traits));
  return {...outcome, done: kettle => done({...kettle, program: programOf(choice, traits)})};
};

const start = (kettle: Kettle, traits: KettleTraits): KettleOutcome => {
  const {status, underWay} = kettle;
  const {steps, shows} = starts[traits.kind];
  const shown = shows?.(kettle, traits);
  return order({
    state: {
      ...kettle,
      ...shown,
      // The next reading may find another program at work already, and never see the kettle idle.
      isKeepingWarm: false,
      underWay: {order: 'start', isAfterStop: underWay?.order === 'stop', next: underWay?.next},
    },
    steps: steps(kettle, kettle.settings.shown, traits),
    done: kettle => goOn({...kettle, status: 'ON', program: undefined}, traits),
    // It may heat all the same, if only the answer was lost: the next reading counts.
    failed: kettle =>
      goOn({...kettle, status: shown?.status ? status : kettle.status, isAhead: false}, traits),
  });
};

const stop = (kettle: Kettle, traits: KettleTraits): KettleOutcome => {
  const {status, underWay, settings} = kettle;
  const {viaCloud} = kettleKinds[traits.kind];
  // A choice that is still under way is overtaken by the stop, as any order is.
  const next = underWay?.next ?? (settings.unanswered > 0 ? settings.shown : undefined);
  return order({
    state: {...kettle, status: viaCloud ? 'READY' : status, underWay: {order: 'stop', next}},
    steps: [{send: 'Stop', needs: viaCloud ? 'anything' : 'success'}],
    done: kettle => ({...goOn({...kettle, status: 'READY'}, traits), isReadAgain: viaCloud !== undefined}),
    // It may have stopped all the same: what was chosen would heat it again.
    failed: kettle => ({
      state: {...kettle, status: viaCloud ? status : kettle.status, underWay: undefined},
    }),
  });
};

type End = NonNullable<KettleOutcome['failed']>;
type Order = KettleOutcome & Record<'done' | 'failed', End>;

/** The page waits for what becomes of a start or a stop, unless another follows: then that alone counts. */
const order = ({state, done, failed, ...outcome}: Order): KettleOutcome => {
  const startsAndStops = state.startsAndStops + 1;
  const ifLatest =
    (end: End): End =>
    (kettle, ending) => {
      if (kettle.startsAndStops !== startsAndStops) return {state: kettle};
      // Overtaken by another page: what was chosen here would heat the kettle again after a stop there.
      return end(ending === 'overtaken' ? {...kettle, underWay: undefined} : kettle);
    };
  return {...outcome, state: {...state, startsAndStops}, done: ifLatest(done), failed: ifLatest(failed)};
};

/** What was chosen last goes out after the start, which it would have ended, or the stop that has overtaken it. */
const goOn = ({underWay, ...kettle}: Kettle, traits: KettleTraits): KettleOutcome =>
  underWay?.next ? choose({...kettle, program: undefined}, underWay.next, traits) : {state: kettle};
