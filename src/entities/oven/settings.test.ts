/*
 * Checks the rules of the page where a running or waiting program is changed. `open` holds one
 * settings state and feeds it readings and events, storing each outcome before the next. A choice
 * is shown at once, while its steps are only returned; the tests then play the oven's part by
 * calling `done` for a success or `failed` for a refusal. What is sent and what is shown are
 * compared separately, because for a cooking time they differ.
 */
import {runSteps, type Step} from '@/entities/appliance';
import {OVEN_HEATER_POSITION_DEFAULT, OVEN_STATE_DEFAULT} from './codes';
import {createCurrentProgram} from './program';
import {
  createOvenSettings,
  type OvenSettingsEvent,
  type OvenSettingsTraits,
  reduceOvenSettings,
  workedMinutes,
} from './settings';

const {STANDBY, WAIT_START, WORKING, HEAT} = OVEN_STATE_DEFAULT;

type World = {isChangeMode?: boolean; carrier?: OvenSettingsTraits['carrier']; lacks?: string};

/**
 * The defaults are an oven on bluetooth that knows every command. `lacks` takes one away and
 * `carrier` changes the way to the oven.
 */
const open = ({isChangeMode = false, carrier = 'bluetooth', lacks}: World = {}) => {
  const traits: OvenSettingsTraits = {
    ...{ovenStateMap: OVEN_STATE_DEFAULT, ovenHeaterPositionMap: OVEN_HEATER_POSITION_DEFAULT},
    ...{carrier, can: command => command !== lacks},
  };
  let settings = createOvenSettings(createCurrentProgram({programId: 1, temperature: 150}), isChangeMode);
  const take = (outcome: ReturnType<typeof reduceOvenSettings>) => {
    settings = outcome.state;
    return outcome;
  };
  const read = (reading: Record<string, number | boolean>) =>
    take(reduceOvenSettings(settings, {type: 'read', reading}, traits));
  const tell = (event: OvenSettingsEvent) => take(reduceOvenSettings(settings, event, traits));
  // Sends an event to an oven that agrees to everything: `done` gets the settings as they are
  // after the event, and the commands come back for comparison.
  const obeyed = (event: OvenSettingsEvent) => {
    const {steps, done} = tell(event);
    if (done) take(done(settings));
    return sent(steps);
  };
  return {read, tell, take, obeyed, now: () => settings, shown: () => settings.program.shown};
};

const sent = (steps: Step[] = []) => steps.map(({send, values}) => [send, values]);

const waiting = {state: WAIT_START, temperature: 150, cookTimeHours: 0, cookTimeMinutes: 30, isHeating: true};
/**
 * Minutes passed and minutes left, so `worked(40, 20)` is a program of an hour.
 */
const worked = (minutes: number, left: number) => ({
  ...{state: WORKING, temperature: 150, timeHours: 0, timeMinutes: minutes},
  ...{remainingTimeHours: 0, remainingTimeMinutes: left},
});

test.each([
  ['before the start', waiting, 90, {timeHours: 1, timeMinutes: 30}],
  ['in mid-cooking', worked(40, 20), 90, {timeHours: 0, timeMinutes: 50}],
  ['that has passed while it was chosen', worked(40, 20), 40, {timeHours: 0, timeMinutes: 1}],
])('a cooking time %s goes out as what is left of it', (_when, reading, minutes, values) => {
  const {read, obeyed, shown} = open();
  read(reading);
  // The oven is told what is left, the page shows the whole. After 40 minutes of work a choice of
  // 90 goes out as 50; a choice of 40 would leave 0 and goes out as 1 minute.
  expect(obeyed({type: 'setCookingTime', minutes})).toEqual([['SetCookingTime', values]]);
  expect(shown().cookingTime).toEqual({hours: Math.floor(minutes / 60), minutes: minutes % 60});
});

test.each<OvenSettingsEvent>([
  {type: 'setTemperature', temperature: 120},
  {type: 'setCookingTime', minutes: 90},
  {type: 'setHeatType', heatType: 'BOTH'},
  {type: 'flip', name: 'isGrill', isOn: true},
])('an oven that refuses %j is not shown as if it had it', async event => {
  const {read, tell, take, now, shown} = open();
  read(waiting);
  // Taken after the reading, so a refusal must bring back what the oven reported, not the values
  // the page was opened with.
  const before = shown();
  const {steps = [], failed} = tell(event);
  // Proves that the choice was shown at first; without this the last check would pass even if the
  // event did nothing.
  expect(shown()).not.toEqual(before);
  const send = async () => ({success: false});
  const ending = await runSteps({deviceId: 'oven', send, keep: () => () => undefined} as never, steps);
  expect(ending).toBe('refused');
  if (failed) take(failed(now(), ending));
  expect(shown()).toEqual(before);
});

test('only while it works has the oven worked', () => {
  const {read, now} = open({isChangeMode: true});
  // In change mode the oven counts as working before any reading has come.
  expect(now().isWorking).toBe(true);
  read(worked(12, 20));
  expect(workedMinutes(now())).toBe(12);
  read(waiting);
  // Once the oven is waiting again, the 12 minutes from before no longer count.
  expect(workedMinutes(now())).toBe(0);
});

test('what gets too cool is kept warm no longer; the oven is told once', () => {
  const {read, obeyed, shown} = open();
  const off = ['SetisHeating', {isHeating: false}];
  expect(read(waiting).steps).toBeUndefined();
  // 80 degrees is still warm enough and sends no second command; 75 is below the limit and
  // switches the keeping warm off.
  expect(obeyed({type: 'setTemperature', temperature: 80})).toEqual([['SetTemperature', {temperature: 80}]]);
  expect(obeyed({type: 'setTemperature', temperature: 75})).toEqual([
    ['SetTemperature', {temperature: 75}],
    off,
  ]);
  expect(shown().isAutoHeating).toBe(false);
  // The reading agrees that it is off, so the command is not repeated.
  expect(read({...waiting, temperature: 75, isHeating: false}).steps).toBeUndefined();

  // A reading can cause it as well: 60 degrees with keeping warm on brings the command without any
  // choice on the page.
  const other = open();
  expect(sent(other.read({...waiting, temperature: 60}).steps)).toEqual([off]);
});

test('an oven that can not be told to keep nothing warm is set and followed below 80 degrees too', () => {
  const {read, obeyed, shown} = open({lacks: 'SetisHeating'});
  read(waiting);
  expect(obeyed({type: 'setTemperature', temperature: 60})).toEqual([['SetTemperature', {temperature: 60}]]);
  // Keeping warm stays shown as on, since the oven could not be told otherwise.
  expect(shown()).toMatchObject({temperature: 60, isAutoHeating: true});
  read({...waiting, temperature: 100});
  // Falling from 100 to 50 between two readings brings no command either, and the new temperature
  // is still shown.
  expect(read({...waiting, temperature: 50}).steps).toBeUndefined();
  expect(shown().temperature).toBe(50);
});

test('food without a program of its own has the oven do nothing; behind a gateway the page goes', () => {
  for (const carrier of ['bluetooth', 'gateway'] as const) {
    const {read, tell, now} = open({carrier});
    read(waiting);
    // Program 0 means that the food has none, so nothing is sent over either carrier; only
    // `isRefused` differs.
    expect(tell({type: 'setProduct', program: 0}).steps).toBeUndefined();
    expect(now().isRefused).toBe(carrier === 'gateway');
  }
});

test('the page goes when there is nothing to set, or the oven refuses the food', () => {
  for (const state of [STANDBY, HEAT]) {
    const {read, now} = open();
    // The page ends without touching the remembered program.
    expect(read({state}).remember).toBeUndefined();
    expect(now().isOver).toBe(true);
  }
  const {tell, take, read, now} = open();
  read(waiting);
  // An empty reading names no state and must not close the page, unlike STANDBY or HEAT.
  read({});
  expect(now().isOver).toBe(false);
  // The order matters: a broken connection leaves the page open, so the refusal after it is what
  // sets `isOver`.
  for (const ending of ['brokenOff', 'refused'] as const) {
    const {failed} = tell({type: 'setProduct', program: 2});
    if (failed) take(failed(now(), ending));
    expect(now().isOver).toBe(ending === 'refused');
  }
});
