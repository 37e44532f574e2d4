/*
 * Drives the kettle's reducer with readings, choices and command endings, and checks which steps
 * it asks for and what the page would show. `begin` keeps the state of one kettle from event to
 * event, so the order of calls in a test is the scenario itself. An event may return steps to
 * send, with `done` and `failed` to continue with. Calling one of these later, or not at all, is
 * how a test lets answers come late, out of order or never.
 */
import {createCodes} from '@/entities/appliance';
import type {Reply} from '@/shared/ble';
import {KETTLE_CODES_DEFAULT} from './codes';
import {createKettle, type KettleEvent, type KettleOutcome, type KettleTraits} from './kettle';
import type {KettleKind} from './kinds';
import {kettlePageValues} from './page-values';
import {mapPresetsToUi} from './presets';
import {reduceKettle} from './reduce';

/**
 * Without a temperature the command has an empty list of values, which is not the same as a
 * temperature of 0. The `as const` keeps the literal type of 'HIDDEN', and `slice` makes the
 * readonly tuple a mutable array again.
 */
const preset = (presetNameId: string, program: number, temperature?: number, isHidden = false) => ({
  presetNameId,
  name: presetNameId,
  program,
  options: isHidden ? (['HIDDEN'] as const).slice() : [],
  command: [{values: temperature === undefined ? [] : [{name: 'temperature', value: temperature}]}],
});

/**
 * Milk has the boil program with 65 degrees on purpose: choosing it has to send HEAT.
 */
const presets = mapPresetsToUi(
  [preset('boil', 0, 0), preset('tea', 1, 80), preset('milk', 0, 65), preset('own', 1, 0, true)],
  KETTLE_CODES_DEFAULT.kettleProgramMap,
);

/**
 * These are the default codes. Cloud readings use another scale for `state`: there 1, 2 and 3 all
 * mean a running program, and 3 is not an empty kettle.
 */
const [STANDBY, RUNNING, EMPTY] = [0, 2, 3];
const [BOIL, HEAT, LIGHT] = [0, 1, 3];

/**
 * Zero degrees with BOIL shows on the page as 100, and a boiling duration of 128 as hardness 0.
 */
const idle = {
  state: STANDBY,
  program: BOIL,
  temperature: 0,
  currentTemperature: 20,
  boilingDuration: 128,
  isBlocked: false,
  isSound: true,
  isHeating: false,
};

/** A kettle that was read once, and everything that its page then has done. */
const begin = (kind: KettleKind = 'usual', first: Partial<Reply> = idle) => {
  const traits: KettleTraits = {...KETTLE_CODES_DEFAULT, kind, presets, isHeatingWithBoiling: false};
  let kettle = createKettle(kind);
  const finished: string[] = [];
  // Every outcome has to pass through here, or the next event would start from an old state. What
  // the outcome wants remembered is written into the same traits that later events get.
  const take = (outcome: KettleOutcome) => {
    kettle = outcome.state;
    if (outcome.finished !== undefined) finished.push(outcome.finished);
    if (outcome.remember) Object.assign(traits, outcome.remember);
    return outcome;
  };
  const tell = (event: Parameters<typeof reduceKettle>[1]) => take(reduceKettle(kettle, event, traits));
  // The continuation gets the kettle as it is now, not as it was when the command went out, so
  // whatever happened in between is kept.
  const follow = (next: KettleOutcome['failed'], ending?: 'overtaken') => next && take(next(kettle, ending));
  const read = (reading: Partial<Reply> | null) => tell({type: 'read', reading});
  /** As if the kettle had taken all that the event sends. */
  const obeyed = (event: KettleEvent) => {
    // Some events are accepted with nothing to send, hence the empty default. Steps that `done`
    // itself asks for are not in the result; a test that wants those uses `tell` and `follow`.
    const {steps = [], done} = tell(event);
    follow(done);
    return steps.map(({send, values}) => [send, values]);
  };
  read(first);
  // `page` is a function because `kettle` is replaced by each outcome; a value taken here would
  // stay at the first reading.
  return {traits, finished, tell, follow, read, obeyed, page: () => kettlePageValues(kettle, traits)};
};

const tea = {type: 'selectPreset', id: 'tea'} as const;

describe('the end of a run is reported once', () => {
  const heating = {...idle, state: RUNNING, program: HEAT, temperature: 80};
  const boiling = {...idle, state: RUNNING, program: BOIL};

  // In the first row the water goes from 20 to 80 degrees, and the idle reading after that adds no
  // second report. In the second a boil runs although tea was chosen, so `own` is named. The third
  // is at 81 of 80 degrees when first seen, so there is no heating up to report. In the last,
  // state 4 between two boiling readings does not split the run in two.
  test.each<[string, Partial<Reply>[], string[]]>([
    [
      'when the water reaches its temperature',
      [heating, {...heating, currentTemperature: 80}, idle],
      ['tea'],
    ],
    ['when a boil is stopped early', [boiling, idle, idle], ['own']],
    ['not for water that is already being kept warm', [{...heating, currentTemperature: 81}, idle], []],
    ['not for the night light', [{...idle, state: RUNNING, program: LIGHT}, idle], []],
    ['after the kettle was lifted from its base', [boiling, {...boiling, state: 4}, boiling, idle], ['own']],
  ])('%s', (_when, readings, reports) => {
    const {obeyed, read, finished} = begin();
    obeyed(tea);
    for (const reading of readings) read(reading);
    expect(finished).toEqual(reports);
  });

  test('also of a boil that follows warm water at once', () => {
    const {obeyed, read, finished} = begin();
    obeyed(tea);
    read(heating);
    read({...heating, currentTemperature: 80});
    // No idle reading falls between the two runs, yet each gets its own report.
    obeyed({type: 'stop'});
    obeyed({type: 'selectPreset', id: 'boil'});
    obeyed({type: 'start'});
    read(boiling);
    read(idle);
    expect(finished).toEqual(['tea', 'boil']);
  });

  test('by the program that has run, although its last reading shows another', () => {
    const {obeyed, read, finished, page} = begin();
    obeyed(tea);
    read(heating);
    // The run was HEAT to 80, while this reading says BOIL and 95. The report names what ran, and
    // the page follows the reading: no preset has 95 degrees, so no tile is active.
    read({...idle, temperature: 95});
    expect(finished).toEqual(['tea']);
    expect(page().activePresetId).toBeNull();
  });
});

describe('what is chosen', () => {
  test.each<[string, KettleEvent, Record<string, number>]>([
    ['80 degrees', {type: 'setTemperature', value: 80}, {program: HEAT, temperature: 80}],
    ['a preset', tea, {program: HEAT, temperature: 80}],
    [
      'a preset of less than 100 degrees that is said to boil',
      {type: 'selectPreset', id: 'milk'},
      {program: HEAT, temperature: 65},
    ],
    ['a preset that boils', {type: 'selectPreset', id: 'boil'}, {program: BOIL, temperature: 0}],
    ['harder water', {type: 'setHardness', value: 3}, {program: BOIL, temperature: 0, boilingDuration: 131}],
  ])('%s is sent, and shows at once', (_what, event, values) => {
    const {tell, follow, page} = begin();
    const {steps, failed} = tell(event);
    // The values of the row come last, so that hardness 3 replaces 128 with 128 + 3 = 131.
    const sent = {paletteID: 0, boilingDuration: 128, ...values};
    expect(steps).toEqual([{send: 'SetFullProgram', values: sent, needs: 'success'}]);
    // The `||` turns the 0 of a boil into the 100 that the page shows.
    expect(page()).toMatchObject({
      selectedTemperature: values.temperature || 100,
      waterHardness: sent.boilingDuration - 128,
    });
    // A refused choice is taken back as a whole: temperature, hardness and tile return to those of
    // the first reading.
    follow(failed);
    expect(page()).toMatchObject({selectedTemperature: 100, waterHardness: 0, activePresetId: 'boil'});
  });

  test('stays on show until the last of several answers', () => {
    const {tell, follow, page} = begin();
    const first = tell({type: 'setTemperature', value: 50});
    const second = tell({type: 'setTemperature', value: 60});
    follow(first.done);
    expect(page().selectedTemperature).toBe(60);
    // The page falls back to 50, which the kettle has accepted, and not to the 100 from before
    // both choices.
    follow(second.failed);
    expect(page().selectedTemperature).toBe(50);
  });

  const light = {...idle, state: RUNNING, program: LIGHT};

  test('ends the night light first', () => {
    const {obeyed, page} = begin('usual', light);
    expect(page().status).toBe('READY');
    // A second kettle is needed here, as the first has to go on without having been started.
    const {steps} = begin('usual', light).tell({type: 'start'});
    // An idle kettle may name its last light, and refuse to stop.
    expect(steps?.map(({send, needs, pause}) => [send, needs, pause])).toEqual([
      ['Stop', undefined, 100],
      ['SetFullProgram', 'success', undefined],
      ['Start', 'success', undefined],
    ]);
    obeyed(tea);
    // Tea has been taken by now, so neither a stop nor a program has to go before the start.
    expect(obeyed({type: 'start'})).toEqual([['Start', undefined]]);
  });

  // Unlike the readings of the same name further up, this one runs BOIL, with 0 degrees to reach.
  const heating = {...idle, state: RUNNING};
  const teaProgram = expect.objectContaining({program: HEAT, temperature: 80});
  // After the title, a row gives the kind, the first reading, the readings during the start, how
  // the start ends, and the one command expected then.
  test.each<[string, KettleKind, Partial<Reply>, Partial<Reply>[], 'done' | 'failed', string, object?]>([
    ['after the night light', 'usual', light, [], 'done', 'SetFullProgram', teaProgram],
    ['that has failed', 'usual', light, [light], 'failed', 'SetFullProgram', teaProgram],
    ['with its program', 'e420v', light, [], 'done', 'SetFullProgram', teaProgram],
    [
      'through the cloud',
      'wifi',
      {...idle, temperature: 50},
      [],
      'done',
      'StartHeating',
      {warmTemperature: 80},
    ],
  ])('while a start is under way goes out after it, and ends it not: %s', (...[, kind, first, ...rest]) => {
    const [readings, ending, send, values] = rest;
    const {tell, read, follow, page} = begin(kind, first);
    const start = tell({type: 'start'});
    // Undefined steps mean that the choice is held back. Of the two made here only the later is
    // sent: 60 never goes out, and 80 follows the start.
    expect(tell({type: 'setTemperature', value: 60}).steps).toBeUndefined();
    expect(tell(tea).steps).toBeUndefined();
    for (const reading of readings) read(reading);
    expect(page()).toMatchObject({selectedTemperature: 80, activePresetId: 'tea'});
    const next = follow(start[ending]);
    expect(next?.steps).toMatchObject([{send, values}]);
    follow(next?.done);
    expect(page()).toMatchObject({selectedTemperature: 80, activePresetId: 'tea'});
  });

  test('while a start is under way goes out as soon as the kettle is seen to heat, whatever became of the answer', () => {
    const {tell, read, follow, page} = begin('usual', light);
    const start = tell({type: 'start'});
    tell(tea);
    // A kettle that is seen to heat has obeyed, so the choice need not wait for the answer. The
    // failure that comes afterwards must not send it again.
    expect(read(heating)).toMatchObject({
      steps: [{send: 'SetFullProgram', values: teaProgram}],
      isUnasked: false,
    });
    expect(follow(start.failed)).not.toHaveProperty('steps');
    expect(page()).toMatchObject({status: 'ON', selectedTemperature: 80});
  });

  test('is what the night light leaves: it has a temperature of its own', () => {
    const {read, page, obeyed} = begin();
    read({...idle, state: RUNNING, program: LIGHT, temperature: 90});
    expect(page()).toMatchObject({selectedTemperature: 100, activePresetId: 'boil'});
    read({...idle, program: LIGHT, temperature: 90});
    // The second step carries the program: 0 degrees as before the light, not the 90 that the
    // light was read with.
    expect(obeyed({type: 'start'})[1]).toEqual([
      'SetFullProgram',
      {program: BOIL, temperature: 0, paletteID: 0, boilingDuration: 128},
    ]);
  });

  // The last two columns are the link's state before it searches and gets ready again, and the
  // temperature that the page must show in the end.
  test.each<[string, KettleKind, KettleEvent[], Partial<Reply>, 'searching' | 'lost', number]>([
    ['stays while the phone lies in a pocket', 'e420v', [tea], idle, 'searching', 80],
    [
      'stays so while the night light is on',
      'usual',
      [],
      {...idle, state: RUNNING, program: LIGHT, temperature: 90},
      'searching',
      100,
    ],
    ['is read anew from a kettle that was lost', 'e420v', [tea], {...idle, temperature: 40}, 'lost', 40],
  ])('%s', (_what, kind, events, reading, state, temperature) => {
    // For this model tea sends nothing, so its 80 degrees are known to the app alone. Taking over
    // the idle reading would lose them and show 100.
    const {obeyed, tell, read, page} = begin(kind);
    for (const event of events) obeyed(event);
    // The first two rows tell `searching` twice in a row, so a repeated state must not drop the
    // choice either.
    for (const link of [state, 'searching', 'ready'] as const) tell({type: 'link', state: link});
    read(reading);
    expect(page().selectedTemperature).toBe(temperature);
  });

  test('is the tile of the temperature that is read first, until the kettle gets another', () => {
    const {read, page} = begin('usual', {...idle, temperature: 80});
    expect(page().activePresetId).toBe('tea');
    read({...idle, temperature: 85});
    expect(page().activePresetId).toBeNull();
  });
});

test('a switch shows at once; the next reading leaves it, the one after shows the kettle’s', () => {
  const {obeyed, read, page} = begin();
  // The command has succeeded by the time of the first reading, so the switch is held against an
  // old reading and not merely while an answer is awaited.
  expect(obeyed({type: 'flip', name: 'isBlocked', isOn: true})).toEqual([
    ['SetisBlocked', {isBlocked: true}],
  ]);
  read(idle);
  expect(page().isBlocked).toBe(true);
  read(idle);
  expect(page().isBlocked).toBe(false);
});

test('an empty answer makes the kettle unavailable and changes nothing else; no answer changes nothing', () => {
  const {obeyed, read, page} = begin();
  obeyed(tea);
  const before = page();
  read(null);
  expect(page()).toEqual(before);
  // None of the fields is there, and none may be taken for 0: that would turn the chosen 80
  // degrees into a boil.
  read({});
  expect(page()).toEqual({...before, status: 'NOT_AVAILABLE'});
});

test('a model that starts with its program is told nothing before', () => {
  const {obeyed, read, page, traits} = begin('e420v');
  expect(obeyed(tea)).toEqual([]);
  read({...idle, temperature: 40});
  expect(page()).toMatchObject({selectedTemperature: 80, activePresetId: 'tea', minSelectedTemperature: 40});
  const values = {program: HEAT, temperature: 80, isBlocked: false};
  expect(obeyed({type: 'start'})).toEqual([['SetFullProgram', values]]);

  // BOIL with `isHeating` set is read as boiling first and keeping warm after. The outcome has
  // this remembered in the traits, and so the next start sends BOIL with 80 degrees instead of
  // HEAT.
  read({...idle, state: RUNNING, program: BOIL, temperature: 80, isHeating: true});
  expect(traits.isHeatingWithBoiling).toBe(true);
  expect(obeyed({type: 'start'})).toEqual([['SetFullProgram', {...values, program: BOIL}]]);
});

test('a model that starts with its program is not started by what is chosen while it is being stopped', () => {
  const {tell, follow, page} = begin('e420v', {...idle, state: RUNNING});
  const stop = tell({type: 'stop'});
  // For this model the program is the start, so sending tea now would heat the water again behind
  // the stop.
  const {steps, done} = tell(tea);
  expect(steps).toEqual([]);
  for (const end of [stop.done, done]) follow(end);
  expect(page()).toMatchObject({status: 'READY', selectedTemperature: 80});
});

test('what was chosen just before a stop, and overtaken by it, goes out after it', () => {
  const {tell, follow, page} = begin('usual', {...idle, state: RUNNING});
  const choice = tell(tea);
  const stop = tell({type: 'stop'});
  // Elsewhere a failed choice is taken back. This one was cut short by the stop, so 80 stays on
  // show and is sent once the stop is done.
  follow(choice.failed);
  expect(page().selectedTemperature).toBe(80);
  expect(follow(stop.done)?.steps).toMatchObject([{send: 'SetFullProgram', values: {temperature: 80}}]);
});

describe('a Wi-Fi kettle', () => {
  const cloudIdle = {...idle, boilingDuration: 7};

  test('gets everything at its start', () => {
    const {obeyed, read, page, traits} = begin('wifi', cloudIdle);
    // Nothing goes out yet: the hardness waits for the start, where it gives 7 - 2 = 5 as the
    // boiling duration.
    expect(obeyed({type: 'setHardness', value: -2})).toEqual([]);
    expect(obeyed({type: 'start'})).toEqual([['StartBoil', {warmTemperature: 0, boilingDuration: 5}]]);
    expect(page().status).toBe('ON');
    obeyed(tea);
    expect(obeyed({type: 'start'})).toEqual([['StartHeating', {warmTemperature: 80}]]);
    // With this set, the same 80 degrees go out as a boil that keeps warm afterwards, and the
    // boiling duration is sent again.
    traits.isHeatingWithBoiling = true;
    expect(obeyed({type: 'start'})).toEqual([['StartBoil', {warmTemperature: 80, boilingDuration: 5}]]);
    read(cloudIdle); // of before the start
    expect(page()).toMatchObject({status: 'ON', selectedTemperature: 80, waterHardness: -2});
    // The second old reading is believed about the state, but not about the choices: it says 0 and
    // 7, while 80 degrees and hardness -2 stay.
    read(cloudIdle);
    expect(page()).toMatchObject({status: 'READY', selectedTemperature: 80, waterHardness: -2});
  });

  test('shows at once what was asked for, and takes it back if the cloud could not do it', () => {
    const {tell, follow, obeyed, page} = begin('wifi', cloudIdle);
    const start = tell({type: 'start'});
    expect(page().status).toBe('ON');
    follow(start.failed);
    expect(page().status).toBe('READY');
    obeyed({type: 'start'});
    const stop = tell({type: 'stop'});
    expect(page().status).toBe('READY');
    follow(stop.failed);
    expect(page().status).toBe('ON');
  });

  test('that is only shown to heat is still being started: what is chosen then follows', () => {
    const {tell, read, follow, page} = begin('wifi', cloudIdle);
    const start = tell({type: 'start'});
    read(cloudIdle);
    // After an answered start a second idle reading shows READY. Here the answer is still open, so
    // the page stays ON.
    read(cloudIdle);
    expect(page().status).toBe('ON');
    tell(tea);
    expect(follow(start.done)?.steps).toMatchObject([{send: 'StartHeating', values: {warmTemperature: 80}}]);
    expect(page()).toMatchObject({status: 'ON', selectedTemperature: 80});
  });

  test('can be stopped from its card as soon as it was started, though a reading is older than the start', () => {
    const {tell, read, page} = begin('wifiCard', cloudIdle);
    tell({type: 'start'});
    read(cloudIdle);
    expect(page().status).toBe('ON');
    tell({type: 'stop'});
    read(cloudIdle);
    expect(page().status).toBe('READY');
  });

  test('does not heat again by what is chosen after a stop, though its start is still under way', () => {
    const {tell, read, follow} = begin('wifi', cloudIdle);
    const start = tell({type: 'start'});
    tell({type: 'stop'});
    expect(tell(tea).steps).toEqual([]);
    // Tea could slip out at three moments: an idle reading, one that shows the old start taking
    // effect, and the success of that start. None of them may bring steps.
    const steps = [read(cloudIdle), read({...cloudIdle, state: 1}), follow(start.done)].map(
      next => next?.steps,
    );
    expect(steps).toEqual([undefined, undefined, undefined]);
  });

  test('keeps what was chosen during a start that was then stopped for the next one', () => {
    const {tell, read, follow, obeyed, page} = begin('wifi', cloudIdle);
    const start = tell({type: 'start'});
    tell(tea);
    read(cloudIdle);
    const stop = tell({type: 'stop'});
    const boiling = {...cloudIdle, state: 1};
    const next = [read(boiling), follow(start.failed), read(boiling)];
    expect(page().status).toBe('ON'); // a stop that hangs can be pressed again
    next.push(follow(stop.done), read(cloudIdle));
    // The choice must not go out even after the stop has succeeded, since sending it would heat
    // the water. It waits for the next start, which carries it.
    expect(next.flatMap(outcome => outcome?.steps ?? [])).toEqual([]);
    expect(page()).toMatchObject({status: 'READY', selectedTemperature: 80});
    expect(obeyed({type: 'start'})).toEqual([['StartHeating', {warmTemperature: 80}]]);
  });

  test('that is stopped and started again in haste shows what was wanted last', () => {
    const {tell, read, follow, page} = begin('wifi', cloudIdle);
    const first = tell({type: 'start'});
    const stop = tell({type: 'stop'});
    tell({type: 'start'});
    // Both endings belong to commands older than the second start, so neither may undo the ON that
    // it shows.
    for (const end of [first.failed, stop.done]) follow(end);
    read(cloudIdle);
    expect(page()).toMatchObject({status: 'ON', isStarting: true});
  });

  test('that still heats from before a stop has not obeyed the start after it', () => {
    const {obeyed, tell, read, page} = begin('wifi', {...cloudIdle, temperature: 50});
    obeyed({type: 'start'});
    tell({type: 'stop'});
    tell({type: 'start'});
    tell(tea);
    // State 2 is a kettle that heats, which otherwise proves a start and releases the choice. Here
    // it is left over from the first run, and 0 only shows that the stop has worked.
    const steps = [2, 2, 0].map(state => read({...cloudIdle, state}).steps);
    expect(steps).toEqual([undefined, undefined, undefined]);
    expect(page()).toMatchObject({isStarting: true, selectedTemperature: 80});
  });

  test('that another page has stopped is not heated again by what was chosen here during the start', () => {
    const {tell, follow} = begin('wifi', {...cloudIdle, state: 1});
    const start = tell({type: 'start'});
    tell(tea);
    // After a plain failure a held choice may still go out. The ending `overtaken` tells that
    // another command came in between, and then it must not.
    expect(follow(start.failed, 'overtaken')).not.toHaveProperty('steps');
  });

  test('shows that it was started also when the cloud still tells the old state after its answer', () => {
    const {tell, read, follow, page} = begin('wifi', cloudIdle);
    const start = tell({type: 'start'});
    read(cloudIdle);
    follow(start.done);
    // The old reading before the answer does not use up the patience for one after it.
    read(cloudIdle);
    expect(page().status).toBe('ON');
  });

  test('is unavailable after two readings in a row without an answer', () => {
    const {read, page} = begin('wifi', cloudIdle);
    // The empty reply breaks the row, so the last null here is again the first. The next one makes
    // two.
    for (const reading of [null, {}, null]) read(reading);
    expect(page().status).toBe('READY');
    read(null);
    expect(page().status).toBe('NOT_AVAILABLE');
    read(cloudIdle);
    expect(page().status).toBe('READY');
  });

  test.each([
    [1, 'ON', false],
    [2, 'ON', false],
    [3, 'ON', true],
    [4, 'NOT_AVAILABLE', true],
  ])('in the cloud’s state %i', (state, status, isHeatingWithBoiling) => {
    const {read, page, traits} = begin('wifi', cloudIdle);
    // Starting from true shows both effects: states 1 and 2 set it to false, whereas 4, which has
    // no entry among the cloud's states, leaves it alone.
    traits.isHeatingWithBoiling = true;
    read({...cloudIdle, state});
    expect(page()).toMatchObject({status, isHeatingWithBoiling});
  });
});

describe('a Wi-Fi kettle on its card', () => {
  const warm = {state: 0, temperature: 70, boilingDuration: 5};

  // The card gives up at the first null, where the page of a Wi-Fi kettle waits for a second.
  test.each<[string, Partial<Reply> | null]>([
    ['fails', null],
    ['is empty', {}],
    ['has a state without a name', {state: 4}],
  ])('is unavailable as soon as a reading %s', (_what, reading) => {
    const {read, page} = begin('wifiCard', warm);
    expect(page().status).toBe('READY');
    read(reading);
    expect(page().status).toBe('NOT_AVAILABLE');
  });

  test.each<[string, Partial<Reply>, boolean, string, Record<string, number>]>([
    ['that boils', {...warm, temperature: 0}, false, 'StartBoil', {warmTemperature: 0, boilingDuration: 5}],
    ['that keeps warm', warm, false, 'StartHeating', {warmTemperature: 70}],
    ['that boils first', warm, true, 'StartBoil', {warmTemperature: 70, boilingDuration: 5}],
  ])('starts as one %s, by its latest reading, and at once', (_what, reading, isBoiling, send, values) => {
    // The first reading has 90 degrees and no boiling duration, so the values sent can only come
    // from the second.
    const {traits, read, tell, follow, page, finished} = begin('wifiCard', {state: 0, temperature: 90});
    traits.isHeatingWithBoiling = isBoiling;
    read(reading);
    const start = tell({type: 'start'});
    expect(start.steps).toEqual([{send, values}]);
    expect(page().status).toBe('ON');
    follow(start.failed);
    expect(page().status).toBe('READY');
    read({...warm, state: 2});
    read(warm);
    expect(page().status).toBe('READY');
    // The card has seen a run begin and end by now, and still reports nothing.
    expect(finished).toEqual([]);
  });

  test('boils when it was never read', () => {
    const traits: KettleTraits = {
      ...KETTLE_CODES_DEFAULT,
      kind: 'wifiCard',
      presets,
      isHeatingWithBoiling: false,
    };
    // The reducer is called directly because `begin` would read the kettle first. Without a
    // reading it boils, with 2 as the boiling duration.
    expect(reduceKettle(createKettle('wifiCard'), {type: 'start'}, traits).steps).toEqual([
      {send: 'StartBoil', values: {warmTemperature: 0, boilingDuration: 2}},
    ]);
  });
});

test('the catalogue of a model decides what its numbers mean', () => {
  const {read, page, traits} = begin();
  const codes = {valueName: 'state', prefix: 'STATE_', codes: KETTLE_CODES_DEFAULT.kettleStateMap};
  // The first entry moves NOT_BASE from 4 to 3, the number that EMPTY already has, so 4 no longer
  // names a state. The second is for another value and has no place among the states.
  traits.kettleStateMap = createCodes(codes, [
    {valueName: 'state', valueMeaning: 'STATE_NOT_BASE', value: EMPTY},
    {valueName: 'program', valueMeaning: 'STANDBY', value: 9},
  ]);
  read({...idle, state: 4});
  expect(page().status).toBe('NOT_AVAILABLE');
  read({...idle, state: EMPTY});
  expect(page().status).toBe('READY'); // the first of two names with one number
});
