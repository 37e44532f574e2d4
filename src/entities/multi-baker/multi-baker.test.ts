/*
 * Runs the multi-baker's rules without a device or a page: events and readings go through
 * `reduceMultiBaker`, and the tests look at the state, the steps to send, what is remembered and
 * what is reported. The helper `open` keeps the state between calls, so the order of readings
 * within a test matters. Recipes and the list of programs are checked directly on the mapped
 * presets.
 */
import {createProgramList} from '@/entities/cooking';
import type {Reply} from '@/shared/ble';
import {MULTIBAKER_STATE_DEFAULT} from './codes';
import {type MultiBakerEvent, type MultiBakerTraits, newMultiBaker} from './multi-baker';
import {mapPresets} from './presets';
import {createCurrentProgram, type MultiBakerProgramState} from './program';
import {programOfRecipe} from './recipe';
import {reduceMultiBaker} from './reduce';
import {runOfMultiBaker} from './run';

const {STANDBY, DELAYED_START, WORKING, HEAT, AUTOHEAT} = MULTIBAKER_STATE_DEFAULT;

/**
 * Waffles may not have their time changed, bread may have nothing else changed. Neither command
 * names a program, so both get id 0.
 */
const presets = mapPresets([
  {
    ...{presetNameId: 'waffles', name: 'Вафли', options: ['DELAY', 'AUTOHEATING', 'PRE_HEAT']},
    command: [{values: [{name: 'timeMinutes', value: 10}]}],
  },
  {presetNameId: 'bread', name: 'Хлеб', options: ['TIME_SETTING']},
]);
const [waffles, bread] = presets;

const open = (program: MultiBakerProgramState = {}, carrier: MultiBakerTraits['carrier'] = 'bluetooth') => {
  let baker = newMultiBaker;
  const traits: MultiBakerTraits = {
    ...{carrier, multiBakerStateMap: MULTIBAKER_STATE_DEFAULT, currentPreset: waffles},
    currentProgram: createCurrentProgram(program, waffles),
  };
  // The next event starts from this state. The traits stay as they were made, so a remembered
  // program does not flow back into them.
  const take = (outcome: ReturnType<typeof reduceMultiBaker>) => {
    baker = outcome.state;
    return outcome;
  };
  const tell = (event: MultiBakerEvent) => take(reduceMultiBaker(baker, event, traits));
  const read = (reading: Partial<Reply>) => take(reduceMultiBaker(baker, {type: 'read', reading}, traits));
  return {tell, read, run: () => runOfMultiBaker(baker, traits)};
};

test.each<[string, MultiBakerProgramState, object]>([
  ['of a new program', {}, {isHeating: false, preHeat: false, timeSet: 10, delayedHours: 0}],
  ['with cold plates', {isPreHeat: false, isAutoHeating: true}, {isHeating: true, preHeat: true}],
  ['that waits', {delayedHours: 2, delayedMinutes: 5}, {delayedHours: 2, delayedMinutes: 5}],
  ['of a recipe of more than an hour', {cookTime: {hours: 1, minutes: 5}}, {timeSet: 65}],
])('a start %s carries the whole program', (_what, program, values) => {
  // Cold plates go out as `preHeat: true`, because the flag sent is the opposite of `isPreHeat`. A
  // cooking time of 1:05 goes out as 60 + 5 = 65 minutes.
  const {steps = []} = open(program).tell({type: 'start'});
  expect(steps).toMatchObject([{send: 'SetFullProgram', values, pause: 100}, {send: 'Start'}]);
});

test('what was started is the program, whatever was chosen before the answer came', () => {
  const program = {programId: waffles?.id, cookTime: {hours: 0, minutes: 8}, isPreHeat: false};
  const {state, done} = open(program).tell({type: 'start'});
  // `done` takes the program from the traits that the start was made with, so a choice made while
  // the answer was on its way can't replace it.
  expect(done?.(state).remember).toMatchObject(program);
});

test('once the dough is in, only the start goes out; the start of a page that knew no better is not taken for it', () => {
  const {tell, read} = open();
  // WORKING shows as ON, which counts as being at work: "start" then yields no steps, while
  // "resume" sends a bare Start.
  read({state: WORKING});
  expect(tell({type: 'start'}).steps).toBeUndefined();
  expect(tell({type: 'resume'}).steps).toMatchObject([{send: 'Start'}]);
});

test('what it does with the plates is told upside down, and only while it runs', () => {
  const {read, run} = open();
  // The reading's `isPreHeat: false` becomes `true` in the state, while `isAutoHeating` is taken
  // as it comes.
  const baking = {state: HEAT, remainingTimeMinutes: 7, isAutoHeating: true, isPreHeat: false};
  expect(read(baking).state).toMatchObject({
    ...{status: 'HEATING', remainingTimeMinutes: 7},
    running: {isAutoHeating: true, isPreHeat: true},
  });
  expect(run()).toEqual({phase: 'running', minutesLeft: 7});
  expect(read({state: STANDBY}).state).toMatchObject({status: 'READY', running: null});
  read({state: DELAYED_START, remainingTimeHours: 1, remainingTimeMinutes: 30});
  // The delay of 1:30 is 90 minutes, and the 10 minutes of baking come on top: 100.
  expect(run()).toEqual({phase: 'delayed', minutesLeft: 100});
});

test('keeping warm shows what a near multi-baker tells of it, and the program behind a gateway', () => {
  // The same reading goes to both carriers. Behind a gateway the 3 minutes are ignored and
  // `running` stays null, so the page falls back to the chosen program.
  const warm = {state: AUTOHEAT, remainingTimeMinutes: 3, isAutoHeating: true};
  expect(open().read(warm).state).toMatchObject({remainingTimeMinutes: 3, running: {isAutoHeating: true}});
  expect(open({}, 'gateway').read(warm).state).toMatchObject({remainingTimeMinutes: 0, running: null});
});

test.each([
  ['baked and kept warm', [WORKING, HEAT, AUTOHEAT, STANDBY], ['waffles']],
  ['only heated up', [WORKING, STANDBY], []],
])('the cloud hears once of what is %s', (_what, states, reports) => {
  // The report comes at AUTOHEAT, the first end after HEAT; the STANDBY after it adds none.
  // Without HEAT there was no run to report.
  const {read} = open();
  expect(states.map(state => read({state}).finished).filter(Boolean)).toEqual(reports);
});

test('a recipe changes only what the program lets anybody set', () => {
  const recipe = {timeHoursRecipe: 1, timeMinutesRecipe: 5, isHeatingRecipe: 1};
  const take = (preset = waffles, change = {}) =>
    preset && programOfRecipe(preset, {...recipe, ...change} as never);
  // The time of waffles is locked, so the preset's 10 minutes beat the recipe's 1:05. Bread takes
  // the 1:05 but drops the heating.
  expect(take(waffles)).toEqual({programId: 0, cookTime: {hours: 0, minutes: 10}, isAutoHeating: true});
  expect(take(bread)).toEqual({programId: 0, cookTime: {hours: 1, minutes: 5}});
  expect(take(bread, {timeMinutesRecipe: 0})).toEqual({programId: 0, cookTime: {hours: 1, minutes: 0}});
  // With neither hours nor minutes in the recipe, `cookTime` is undefined, and the preset's time
  // will apply.
  expect(take(bread, {timeHoursRecipe: undefined, timeMinutesRecipe: 0})).toEqual({programId: 0});
});

test('a recipe leaves nothing of the program before, and ends what only keeps its food warm', () => {
  const {tell, read} = open();
  const takeRecipe = {type: 'takeRecipe', preset: waffles, recipe: {}} as MultiBakerEvent;
  read({state: STANDBY});
  const {remember, steps} = tell(takeRecipe);
  expect(steps).toBeUndefined();
  const before = {programId: 5, cookTime: {hours: 0, minutes: 3}, isPreHeat: false, delayedHours: 1};
  // The recipe names its unset fields as undefined, and spreading them wipes the old values. If
  // the keys were left out, the 3 minutes and the delay of an hour would survive.
  expect(createCurrentProgram({...before, ...remember}, waffles)).toEqual(createCurrentProgram({}, waffles));
  read({state: AUTOHEAT});
  expect(tell(takeRecipe).steps).toMatchObject([{send: 'Stop'}]);
});

test('the list of programs tells their times', () => {
  expect(createProgramList(presets)).toEqual([
    {id: 0, title: 'Вафли', description: ' 10 мин'},
    {id: 0, title: 'Хлеб', description: ' Отсутствует'},
  ]);
});
