/*
 * Feeds events to the coffee maker's rules and checks the next state, the steps to send and the
 * runs reported as ended. No link or page is needed, since the rules are a plain function. The
 * helper begin carries the state from one event to the next, starting from one idle reading.
 */
import type {Reply} from '@/shared/ble';
import {newCoffeeMaker} from './coffee-maker';
import {reduceCoffeeMaker} from './reduce';
import {COFFEEMAKER_STATE_DEFAULT} from './states';

/**
 * Written out as numbers, so a change to the default codes makes these tests fail.
 */
const [IDLE, WORK, DELAYED_START, ERROR] = [0, 2, 5, -1];

const idle = {
  state: IDLE,
  isDelayedStart: false,
  delayedHours: 6,
  delayedMinutes: 45,
  currentTimeHours: 22,
  currentTimeMinutes: 0,
  isAroma: true,
  isSound: true,
  isBlocked: true,
};

/** A coffee maker that was read once, obeys at once, and all that its page then has done. */
const begin = (codes = {}) => {
  let coffeeMaker = newCoffeeMaker;
  const finished: string[] = [];
  const traits = {coffeeMakerStateMap: {...COFFEEMAKER_STATE_DEFAULT, ...codes}, programId: 'coffee'};
  const tell = (event: Parameters<typeof reduceCoffeeMaker>[1]) => {
    const outcome = reduceCoffeeMaker(coffeeMaker, event, traits);
    // What done changes is applied at once, as though every command had succeeded.
    coffeeMaker = outcome.done?.(outcome.state).state ?? outcome.state;
    // Compared with undefined, so an empty program name would still count as a finished run.
    if (outcome.finished !== undefined) finished.push(outcome.finished);
    return outcome.steps;
  };
  const read = (reading: Partial<Reply> | null) => tell({type: 'read', reading});
  read(idle);
  return {finished, tell, read, page: () => coffeeMaker};
};

// Each row holds a name, the reading that follows the idle one, the status expected and, in one
// case, codes added to the defaults.
test.each<[string, Partial<Reply>, string, object?]>([
  ['idle', {state: IDLE}, 'READY'],
  ['at work', {state: WORK}, 'ON'],
  ['idle with a start to come', {state: IDLE, isDelayedStart: true}, 'DELAYED_START'],
  ['in an error', {state: ERROR}, 'NOT_AVAILABLE'],
  ['in an error with a start to come', {state: ERROR, isDelayedStart: true}, 'DELAYED_START'],
  ['in a state without a name', {state: 7, isDelayedStart: true}, 'NOT_AVAILABLE'],
  ['in a state that only the catalogue names', {state: 7}, 'NOT_AVAILABLE', {STATE_CLEANING: 7}],
  ['without a word of its state', {isSound: true}, 'NOT_AVAILABLE'],
])('%s', (...[, reply, status, codes]) => {
  const {read, page} = begin(codes);
  read(reply);
  // Most of these replies carry only a state, so 6, 45 and the aroma must survive from the first
  // reading.
  expect(page()).toMatchObject({status, delayedHours: 6, delayedMinutes: 45, isAroma: true});
});

test('an empty answer makes it unavailable and changes nothing else; no answer changes nothing', () => {
  const {read, page} = begin();
  const before = page();
  read(null);
  expect(page()).toEqual(before);
  read({});
  expect(page()).toEqual({...before, status: 'NOT_AVAILABLE'});
});

test('a flipped switch sends one command, and the next reading flips none of the three back', () => {
  const {tell, read, page} = begin();
  expect(tell({type: 'flip', name: 'isAroma', isOn: false})).toEqual([
    {send: 'SetisAroma', values: {isAroma: false}},
  ]);
  // This reading may have been taken before the command arrived, so all three switches keep what
  // the page shows: the sound stays on although the reply says off. The reading after it is
  // believed in full.
  read({...idle, isSound: false});
  expect(page()).toMatchObject({isAroma: false, isSound: true});
  read({...idle, isSound: false});
  expect(page()).toMatchObject({isAroma: true, isSound: false});
});

// WORK opens a run and the first IDLE closes it; a second IDLE adds nothing. ERROR neither opens
// nor closes one, so the run lasts through it. DELAYED_START opens none, so the IDLE after it has
// nothing to end.
test.each([
  ['when coffee was made', [WORK, WORK, IDLE, IDLE], 1],
  ['when there was an error on the way', [WORK, ERROR, IDLE], 1],
  ['not when a start was only waited for', [DELAYED_START, IDLE], 0],
])('the end of a run is reported once: %s', (_when, states, times) => {
  const {read, finished} = begin();
  for (const state of states) read({...idle, state});
  expect(finished).toEqual(Array(times).fill('coffee'));
});

test('its clock is set once a connection, by the month from 0 and the day of the week', () => {
  const {tell, read} = begin();
  // Month 2 is March, and 7 March 2027 is a Sunday, hence day 0; the year is sent as 2027 % 100 =
  // 27.
  const now = new Date(2027, 2, 7, 8, 5, 9);
  const values = {
    currentTimeYear: 27,
    currentTimeMonth: 2,
    currentTimeDay: 0,
    currentTimeHours: 8,
    currentTimeMinutes: 5,
    currentTimeSeconds: 9,
  };
  expect(tell({type: 'setClock', now})).toEqual([{send: 'SetCurrentTime', values}]);
  expect(tell({type: 'setClock', now})).toBeUndefined();
  // Losing the link drops the mark that the clock was set. Being ready again does not bring it
  // back.
  tell({type: 'link', state: 'lost'});
  tell({type: 'link', state: 'ready'});
  // Coffee that is ordered for the morning would come at another time.
  for (const reading of [null, {}, {...idle, isDelayedStart: true}]) {
    read(reading);
    expect(tell({type: 'setClock', now})).toBeUndefined();
  }
  // A plain idle reading is what opens the way again after the new connection.
  read(idle);
  expect(tell({type: 'setClock', now})).toHaveLength(1);
});
