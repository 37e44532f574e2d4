/*
 * Drives the oven's rules without a page or a real oven. The control-page tests keep a small world
 * of the oven's state, the remembered program and the presets reported as finished, and fold each
 * outcome back into it before the next event, so the order of readings matters. Steps are only
 * returned by the reducer: a test calls `done` or `failed` itself, or gives the steps to
 * `runSteps` with a link that just answers. The reading tests call `readOven` with prepared
 * answers under fake timers.
 */
import {runSteps} from '@/entities/appliance';
import type {Link} from '@/entities/link';
import type {CataloguePreset} from '@/shared/api';
import type {Reply} from '@/shared/ble';
import {readOven} from './ask';
import {OVEN_HEATER_POSITION_DEFAULT, OVEN_STATE_DEFAULT} from './codes';
import {newOven, type OvenEvent, type OvenOutcome} from './oven';
import {findPreset, getProductIdByProgramId, mapPresets} from './presets';
import {createCurrentProgram, type OvenProgramState} from './program';
import {reduceOven} from './reduce';
import {runOfOven} from './run';

const {STANDBY, WAIT_START, DELAYED_START, HEAT_TO_TEMP, WORKING, HEAT} = OVEN_STATE_DEFAULT;
const codes = {ovenStateMap: OVEN_STATE_DEFAULT, ovenHeaterPositionMap: OVEN_HEATER_POSITION_DEFAULT};

const values = (from: Record<string, number>) => Object.entries(from).map(([name, value]) => ({name, value}));

/**
 * Roast lacks TEMPERATURE_SETTING, so its temperature is locked while time and delay stay free.
 * Its chicken has program 3 beside the preset's own 1, which lets tests reach one preset by two
 * programs. The omelette has no command, options or ingredients and so shows the defaults.
 */
const catalogue: CataloguePreset[] = [
  {
    ...{presetNameId: 'roast', name: 'Запекание', options: ['DELAY', 'TIME_SETTING', 'DEFAULT_GRILL']},
    command: [{values: values({program: 1, temperature: 200, timeMinutes: 50})}],
    ingredients: [
      {ingredientId: '7', name: 'MEAT', values: values({program: 1, timeMinutes: 50})},
      {ingredientId: '8', name: 'CHICKEN', values: values({program: 3, timeHours: 1})},
    ],
  },
  {presetNameId: 'omelette', name: 'Омлет'},
];
const presets = mapPresets(catalogue);

test('a program tells what it locks, and its food leads back to it', () => {
  const [roast, omelette] = presets;
  expect(roast).toMatchObject({
    ...{id: 1, hours: 0, minutes: 50, temperature: 200, defaultGrill: true, isHidden: false},
    ...{unavailableDelayedStart: false, unavailableTimeSetting: false, unavailableTemperatureSetting: true},
  });
  expect(omelette).toMatchObject({id: 0, temperature: 0, products: [], unavailableDelayedStart: true});
  // Program 3 is no preset's id; it is found among the roast's products. Program 0 matches the
  // omelette's id, so 0 must not be treated as a missing program.
  expect(findPreset(presets, 3)).toBe(roast);
  expect(findPreset(presets, 0)).toBe(omelette);
  expect(findPreset(presets)).toBeUndefined();
  // Program 3 is the chicken, whose ingredient id '8' comes out as the number 8; no product has
  // program 9, which gives 0.
  expect([3, 9].map(program => getProductIdByProgramId(program, roast))).toEqual([8, 0]);
});

/** An oven's page, with what it has sent, reported and remembered. */
const open = (program: OvenProgramState = {programId: 3}, lacks?: string) => {
  let oven = newOven;
  let memory = program;
  const finished: string[] = [];
  // Worked out anew for each event, because the current preset follows from the program remembered
  // so far.
  const traits = () => {
    const currentPreset = findPreset(presets, memory.programId);
    const can = (command: string) => command !== lacks;
    return {...codes, can, currentPreset, currentProgram: createCurrentProgram(memory, currentPreset)};
  };
  const take = (outcome: OvenOutcome) => {
    oven = outcome.state;
    if (outcome.finished !== undefined) finished.push(outcome.finished);
    // An object is merged over the memory, null empties it, and undefined leaves it alone. With
    // null both spreads add nothing, so the result is {}.
    if (outcome.remember !== undefined) memory = {...(outcome.remember && memory), ...outcome.remember};
    return outcome;
  };
  // The traits are taken before the outcome is applied. A reading that clears the memory is
  // therefore still judged with the program that was cooking, and its preset can be reported.
  const tell = (event: OvenEvent) => take(reduceOven(oven, event, traits()));
  const read = (reading: Partial<Reply> | null) =>
    take(reduceOven(oven, {type: 'read', reading}, traits())).state;
  return {finished, take, tell, read, memory: () => memory, run: () => runOfOven(oven, traits())};
};

const working = {
  ...{state: WORKING, program: 3, temperature: 200, heaterPosition: 0, isHeating: true},
  ...{timeHours: 0, timeMinutes: 40, remainingTimeHours: 0, remainingTimeMinutes: 35},
};

test('while it cooks, the oven tells its whole time in two parts; what it does not tell stays', () => {
  const {read, memory, run} = open({programId: 1, isGrill: true});
  expect(read(working)).toMatchObject({status: 'ON', remainingTimeMinutes: 35, isLoading: false});
  // 40 minutes passed and 35 remain: 75 in all, or 1:15.
  const cookTime = {hours: 1, minutes: 15};
  // The reading says nothing of the grill, so the remembered `isGrill` survives, while program 1
  // gives way to 3.
  expect(memory()).toMatchObject({programId: 3, cookTime, heatType: 'TOP', isGrill: true});
  expect(run()).toEqual({phase: 'running', minutesLeft: 35});

  read({...working, state: DELAYED_START, cookTimeHours: 0, cookTimeMinutes: 45});
  // The remaining time now counts the delay, so the food is ready after 35 minutes of waiting and
  // 45 of cooking: 80.
  expect(run()).toEqual({phase: 'delayed', minutesLeft: 80});
  // Heating up has no known end. The 5 minutes in this reading are not taken, and the 35 from
  // before stay.
  expect(read({...working, state: HEAT_TO_TEMP, remainingTimeMinutes: 5}).remainingTimeMinutes).toBe(35);
});

test('an oven that says nothing is not available, and its program is not forgotten', () => {
  const {read, memory} = open();
  read(working);
  const known = memory();
  expect(read({}).status).toBe('NOT_AVAILABLE');
  // A code that the map does not have counts like no state at all: the status changes, yet nothing
  // is forgotten. Only STANDBY below empties the memory.
  expect(read({state: 99}).status).toBe('NOT_AVAILABLE');
  expect(memory()).toEqual(known);
  read({state: STANDBY});
  expect(memory()).toEqual({});
});

test('an oven that has begun to heat can be stopped before it is read again, and takes no second start', () => {
  const {read, tell} = open();
  read({state: WAIT_START, program: 3});
  const {state, done, failed} = tell({type: 'start'});
  // The start alone leaves the status as it was; `done` moves it on, once the steps have gone
  // through.
  expect(state.status).toBe('READY');
  expect(failed?.(state)).toMatchObject({isReadAgain: true}); // only the answer may be lost
  expect(done?.(state)).toMatchObject({state: {status: 'HEAT_TO_TEMP'}, isReadAgain: true});
  read({state: HEAT_TO_TEMP, program: 3});
  // The oven is at work by now, so the event yields no steps rather than a second Start.
  expect(tell({type: 'start'}).steps).toBeUndefined();
});

test.each([
  ['kept warm', [working, {state: HEAT}, {state: STANDBY}], ['roast']],
  ['taken out at once', [working, {state: STANDBY}, {state: STANDBY}], ['roast']],
  ['never begun', [{state: DELAYED_START, program: 3}, {state: STANDBY}], []],
  ['cooked by a program that nobody knows', [{...working, program: 99}, {state: STANDBY}], []],
])('the cloud hears once of food that is %s', (_what, readings, reports) => {
  // A report needs a run seen in WORKING, then HEAT or STANDBY, with a known preset. Whichever of
  // the two comes first reports and ends the run, so a following STANDBY adds nothing. A delay is
  // no run, and program 99 leads to no preset.
  const {read, finished} = open();
  for (const reading of readings) read(reading);
  expect(finished).toEqual(reports);
});

/**
 * The minutes are left undefined on purpose: they must go out as 0. The 180 degrees meet a preset
 * whose temperature is locked.
 */
const casserole = {
  type: 'takeRecipe',
  preset: presets[0],
  recipe: {
    ...{ingredientIdRecipe: 'CHICKEN', isHeatingRecipe: 0, temperatureRecipe: 180},
    ...{timeHoursRecipe: 1, timeMinutesRecipe: undefined},
  },
} as OvenEvent;

test('a recipe brings its program for the ingredient, and nothing that the program locks', () => {
  const {take, tell, memory} = open();
  const {state, steps, done} = tell(casserole);
  // CHICKEN leads to program 3 instead of the preset's 1. The locked temperature goes out as 0,
  // not 180, and the time as 1:00.
  expect(steps).toMatchObject([
    {send: 'SetProgram', values: {program: 3}, needs: 'success'},
    {send: 'SetTemperature', values: {temperature: 0}},
    {send: 'SetisHeating', values: {isHeating: false}},
    {send: 'SetCookingTime', values: {timeHours: 1, timeMinutes: 0}},
  ]);
  // The program is remembered only through `done`; here the test plays the part of the runner that
  // calls it.
  if (done) take(done(state));
  expect(memory()).toMatchObject({programId: 3, isGrill: true, cookTime: {hours: 1, minutes: 0}});
});

test.each([
  ['the temperature', 'SetTemperature', {unavailableTemperatureSetting: false}, 'refused'],
  ['the time', 'SetCookingTime', {}, 'refused'],
  ['a temperature that the program has by itself', 'SetTemperature', {}, 'done'],
])('a recipe of which the oven refuses %s', async (_what, refused, change, ending) => {
  // Only the named command is refused. With the temperature unlocked, 180 is sent and a refusal
  // ends the run; while it is locked, 0 is sent, which may be refused without harm to the rest.
  const send = async (command: string) => ({success: command !== refused});
  const link = {deviceId: 'oven', send, keep: () => () => undefined} as Partial<Link> as Link;
  const {steps = []} = open().tell({...casserole, preset: {...presets[0], ...change}} as OvenEvent);
  expect(await runSteps(link, steps)).toBe(ending);
});

test('a recipe that the oven has not taken yet is not remembered as its program', () => {
  const {tell, memory} = open({programId: 0});
  // `done` is not called here, as if the steps were still on their way.
  tell(casserole);
  expect(memory()).toEqual({programId: 0});
});

test('an oven that keeps the last food warm stops that first; what its model can not do is left out', () => {
  const {tell, read} = open({programId: 3}, 'SetisHeating');
  // HEAT gives the status HEATING, which puts Stop before SetProgram. The missing SetisHeating is
  // filtered out and the other settings keep their order.
  read({state: HEAT});
  const sent = tell(casserole).steps?.map(({send}) => send);
  expect(sent).toEqual(['Stop', 'SetProgram', 'SetTemperature', 'SetCookingTime']);
});

describe('a reading', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // Gives back the commands in the order they were asked, and the reading. A command without a
  // prepared answer gets null.
  const ask = async (answers: Record<string, Partial<Reply> | null>, further?: string[]) => {
    const asked: string[] = [];
    const send = async (command: string) => {
      asked.push(command);
      return answers[command] ?? null;
    };
    const reading = readOven({send} as Partial<Link> as Link, codes, further);
    // The reading is started first and awaited only after the clock has moved: under fake timers,
    // a wait inside it would otherwise never end.
    await jest.advanceTimersByTimeAsync(1000);
    return [asked, await reading];
  };

  test.each([
    [STANDBY, ['GetFullProgram', 'GetisLight']],
    [WAIT_START, ['GetFullProgram', 'GetisLight', 'GetCookingTime']],
    [WORKING, ['GetFullProgram', 'GetisLight']],
  ])('in state %s takes %s', async (state, commands) => {
    const answers = {
      GetFullProgram: {state, timeMinutes: 1},
      GetisLight: {isLight: true},
      GetCookingTime: {timeHours: 2, timeMinutes: 3},
    };
    const [asked, reading] = await ask(answers, ['GetisLight']);
    expect(asked).toEqual(commands);
    // GetCookingTime answers under the same names as the full program. Its 2:03 must arrive as
    // `cookTimeHours` and `cookTimeMinutes`, or it would overwrite the `timeMinutes` of 1.
    const cookTime = commands.length > 2 ? {cookTimeHours: 2, cookTimeMinutes: 3} : {};
    const automatic = {isAutoLight: false}; // it has none
    expect(reading).toEqual({state, timeMinutes: 1, isLight: true, ...automatic, ...cookTime});
  });

  test('that the oven does not answer ends there', async () => {
    // An answer without a state ends the asking, and the reading is empty. If a further command
    // gets no answer, the whole reading is null, although the state was known.
    expect(await ask({GetFullProgram: {}}, ['GetisLight'])).toEqual([['GetFullProgram'], {}]);
    expect((await ask({GetFullProgram: {state: WORKING}}, ['GetisLight']))[1]).toBeNull();
  });
});
