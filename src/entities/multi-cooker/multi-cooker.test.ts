/*
 * Plays whole conversations with a multicooker through `reduceMultiCooker`, over Bluetooth, a
 * gateway and the cloud. The helper `open` holds the appliance's state and the remembered program,
 * and feeds both into the next event, as a page and its phone would. The last tests call the step
 * builders directly, since there the model decides what is sent and which answer will do.
 */
import type {ApplianceEvent} from '@/entities/appliance';
import {parseRecipeData} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {CataloguePreset} from '@/shared/api';
import {MULTICOOKER_STATE_DEFAULT, type MultiCookerState} from './codes';
import {
  type MultiCooker,
  type MultiCookerEvent,
  type MultiCookerTraits,
  newMultiCooker,
} from './multi-cooker';
import {choiceSteps, delayedStartSteps} from './orders';
import {mapPresets} from './presets';
import {joinProgram, type MultiCookerProgram} from './program';
import {reduceMultiCooker} from './reduce';
import {runOfMultiCooker} from './run';
import {getMultiCookerSeries} from './series';

/**
 * Hours are left out, so a preset lasts just the given minutes, and its temperature is 90.
 */
const catalogued = (program: number, minutes: number, options: string[] = []): CataloguePreset => ({
  presetNameId: `name-${program}`,
  name: `Program ${program}`,
  options: options as CataloguePreset['options'],
  command: [
    {
      values: [
        {name: 'program', value: program},
        {name: 'temperature', value: 90},
        {name: 'timeMinutes', value: minutes},
      ],
    },
  ],
});

/**
 * The two programs have no option in common: 0 may have its heating and temperature set, 7 may
 * only be delayed. Neither has TIME_SETTING.
 */
const presets = mapPresets([
  catalogued(0, 40, ['AUTOHEATING', 'TEMPERATURE_SETTING']),
  catalogued(7, 30, ['DELAY']),
]);

type World = {model?: string; carrier?: Link['carrier']; program?: MultiCookerProgram};

/** A page with its phone: what the rules say is remembered, sent and reported. */
const open = ({model = 'QAX-PBN531', carrier = 'bluetooth', program = {}}: World = {}) => {
  let cooker: MultiCooker = newMultiCooker;
  let kept = program;
  const reported: string[] = [];
  // Built anew for each event, because the current program depends on what the event before left
  // in `kept`.
  const rules = (): MultiCookerTraits => ({
    ...joinProgram(kept, presets),
    ...{model, carrier, presets},
    series: getMultiCookerSeries(model),
    multiCookerStateMap: MULTICOOKER_STATE_DEFAULT,
  });
  const tell = (event: MultiCookerEvent | ApplianceEvent) => {
    const outcome = reduceMultiCooker(cooker, event, rules());
    // `done` is run at once, as if the appliance had obeyed each step. Its outcome counts after
    // the first one, so its `remember` is merged last.
    const {state, steps, done} = outcome;
    for (const {remember, finished} of [
      outcome,
      done?.(state) ?? {remember: undefined, finished: undefined},
    ]) {
      // Three cases: undefined leaves the program alone, null empties it, and an object overwrites
      // just the fields it names.
      if (remember !== undefined) kept = remember ? {...kept, ...remember} : {};
      if (finished !== undefined) reported.push(finished);
    }
    cooker = done?.(state).state ?? state;
    return steps;
  };
  return {
    rules,
    tell,
    // Readings name program 7 unless `reply` says otherwise, so most tests here report under
    // `name-7`.
    read: (state: MultiCookerState, reply: object = {}) =>
      tell({type: 'read', reading: {state: MULTICOOKER_STATE_DEFAULT[state], program: 7, ...reply}}),
    cooker: () => cooker,
    kept: () => kept,
    run: () => runOfMultiCooker(cooker, rules()),
    reported,
  };
};

test('the time that was set follows the appliance until it counts down, and when it is made longer', () => {
  const {read, kept} = open();
  const minutes = (timeMinutes: number) => ({timeHours: 0, timeMinutes});
  // Before cooking, the time may move both ways: 45, then 20. While it cooks, 15 is merely what is
  // left of 20 and is not kept, but 50 is more than 20, so somebody must have added time.
  read('WAIT_START', minutes(45));
  expect(kept().cookTime).toEqual({hours: 0, minutes: 45});
  read('WAIT_START', minutes(20));
  expect(kept().cookTime).toEqual({hours: 0, minutes: 20});
  read('EXECUTE', minutes(15));
  expect(kept().cookTime).toEqual({hours: 0, minutes: 20});
  read('EXECUTE', minutes(50));
  expect(kept()).toEqual({programId: 7, cookTime: {hours: 0, minutes: 50}});
});

test('an answer that says nothing, or lacks what the program is, leaves the program as it is', () => {
  // The zeros are deliberate: a temperature or product of 0 is a value too, and must not be taken
  // for a missing one.
  const program = {programId: 7, temperature: 0, product: 0, withHeating: true};
  const {tell, read, cooker, kept} = open({program, carrier: 'gateway'});
  read('EXECUTE', {timeHours: 0, timeMinutes: 10});
  tell({type: 'read', reading: {}});
  // The status is lost with an empty reading, but the last known 10 minutes stay.
  expect(cooker()).toMatchObject({status: 'NOT_AVAILABLE', timeMinutes: 10});
  tell({type: 'read', reading: null});
  tell({type: 'read', reading: {isSound: true}});
  expect(kept()).toEqual(program);
  read('STANDBY');
  // STANDBY is different from silence: it says that nothing is set, so the remembered program is
  // emptied.
  expect([cooker().status, kept()]).toEqual(['READY', {}]);
});

test.each<[string, MultiCookerState[], string[]]>([
  ['keeps the food warm', ['EXECUTE', 'HEAT', 'STANDBY'], ['name-7']],
  ['ends', ['EXECUTE', 'STANDBY', 'STANDBY'], ['name-7']],
  ['is stopped before it cooks', ['DELAYED_START', 'STANDBY'], []],
  ['runs twice', ['EXECUTE', 'STANDBY', 'EXECUTE', 'STANDBY'], ['name-7', 'name-7']],
])('the history of a program that %s', (_, states, expected) => {
  // A program is reported once it has been seen cooking and then ends, be it by HEAT or STANDBY.
  // Further readings of the end add nothing until it cooks again, and a delay that is broken off
  // was never cooking.
  const {read, reported} = open();
  for (const state of states) read(state);
  expect(reported).toEqual(expected);
});

/**
 * The two times differ so that the result shows which one was used: 90 minutes of program, 120
 * remaining, or 210 for both together.
 */
const times = {timeHours: 1, timeMinutes: 30, remainingTimeHours: 2, remainingTimeMinutes: 0};

test.each<[string, MultiCookerState, number]>([
  ['QAX-PBN531', 'EXECUTE', 90],
  ['QAX-PBN531', 'DELAYED_START', 210],
  ['HVN-P530V', 'DELAYED_START', 120],
  ['HVN-P510V', 'EXECUTE', 120],
  ['HVN-P510V', 'DELAYED_START', 210],
  ['HVN-P520V', 'DELAYED_START', 120],
])('%s in %s will be ready in %i minutes', (model, state, minutesLeft) => {
  const {read, run} = open({model});
  read(state, times);
  // For QAX-PBN531 the remaining time in a delay is the wait alone, so 120 + 90 = 210. For
  // HVN-P530V and HVN-P520V it already includes the cooking, so 120 stands. HVN-P510V counts the
  // program down in the remaining time, yet adds both up in a delay.
  expect(run().minutesLeft).toBe(minutesLeft);
});

test('a switch shows what it was flipped to until the appliance has had the time to follow', () => {
  for (const carrier of ['bluetooth', 'cloud'] as const) {
    const {tell, cooker} = open({carrier});
    // Both readings say that the sound is off; the cloud does so with `mute: true`, the opposite
    // of `isSound`.
    const reading = carrier === 'cloud' ? {workMode: 'IDLE', mute: true} : {state: 1, isSound: false};
    tell({type: 'flip', name: 'isSound', isOn: true});
    tell({type: 'read', reading});
    // The first reading after the flip may be older than the flip, so it is passed over. The
    // second is believed, even though it contradicts the switch.
    expect(cooker().isSound).toBe(true);
    tell({type: 'read', reading});
    expect(cooker().isSound).toBe(false);
  }
});

test('the cloud tells what is left of program and delay; its silence makes the multicooker unavailable', () => {
  const {tell, cooker, kept} = open({
    carrier: 'cloud',
    program: {programId: 7, cookTime: {hours: 2, minutes: 0}},
  });
  // The program's id comes as text here and has to match the number 7.
  const reading = {workMode: 'COOKING', programId: '7', remainTime: 75, delayTime: 0, cookTemperature: 95};
  tell({type: 'read', reading});
  expect(cooker()).toMatchObject({status: 'ON', timeHours: 1, timeMinutes: 15, temperature: 95});
  // The 75 minutes left show as 1:15 on the page, but the remembered time stays at 2:00, since it
  // is what was set. The temperature of 95 is remembered.
  expect(kept()).toEqual({programId: 7, temperature: 95, cookTime: {hours: 2, minutes: 0}});
  // A work mode that the rules don't know still proves that the appliance is there, hence UNKNOWN
  // and not NOT_AVAILABLE.
  tell({type: 'read', reading: {...reading, workMode: 'OF_TOMORROW'}});
  expect(cooker().status).toBe('UNKNOWN');
  tell({type: 'read', reading: null});
  expect(cooker().status).toBe('NOT_AVAILABLE');
});

test.each<Link['carrier']>(['bluetooth', 'cloud'])(
  'what was started by %s can be stopped at once, and not started again',
  carrier => {
    const {tell, cooker} = open({carrier});
    // One reading serves both carriers: Bluetooth goes by `state`, the cloud by `workMode`.
    tell({type: 'read', reading: {state: MULTICOOKER_STATE_DEFAULT.WAIT_START, workMode: 'IDLE'}});
    expect(cooker().status).toBe('READY');
    expect(tell({type: 'start'})).toMatchObject([{send: 'Start'}]);
    // No reading has come since the start. The status changes as soon as the step is done, which
    // is what blocks a second start.
    expect(cooker().status).toBe('ON');
    expect(tell({type: 'start'})).toBeUndefined();
  },
);

test('an obeyed stop leaves nothing to start, announce or report again', () => {
  const {tell, read, cooker, kept, run, reported} = open({program: {programId: 7}});
  read('EXECUTE', {timeHours: 0, timeMinutes: 25});
  tell({type: 'stop'});
  // The stop empties the remembered program without waiting for a reading.
  expect([cooker().status, run().phase, kept()]).toEqual(['READY', 'idle', {}]);
  read('STANDBY');
  // A waiting appliance that names program 0 must not look like a new run after the stop, and the
  // STANDBY that follows must not report the old one twice.
  read('WAIT_START', {program: 0});
  expect(run().phase).toBe('idle');
  read('STANDBY');
  expect(reported).toEqual(['name-7']);
});

test.each<[string, string, number | undefined, number]>([
  ['the time that was set', 'IDLE', 15, 15],
  ["the preset's time, when none is set", 'IDLE', 0, 30],
  ['the time of before, when it tells none', 'IDLE', undefined, 60],
  ['the time of before, while it counts down', 'COOKING', 15, 60],
])('the cloud tells of the same program %s', (_, workMode, remainTime, minutes) => {
  const {tell, rules} = open({carrier: 'cloud', program: {programId: 7, cookTime: {hours: 0, minutes: 60}}});
  tell({type: 'read', reading: {workMode, programId: 7, remainTime}});
  // While idle, the remaining time is the time that was set: 15 is taken, and 0 means the preset's
  // 30. A missing time, or one that is counting down, leaves the 60 of before.
  expect(rules().currentProgram.cookingTime).toEqual({hours: 0, minutes});
});

test.each<[string, Link['carrier'], object]>([
  ['over Bluetooth', 'bluetooth', {state: MULTICOOKER_STATE_DEFAULT.EXECUTE, program: 7, timeMinutes: 12}],
  ['in the cloud', 'cloud', {workMode: 'COOKING', programId: 7, remainTime: 12}],
])(
  'a program that was started by hand %s has its own time, not that of the one before',
  (_, carrier, reading) => {
    // Program 0 was remembered with an hour and heating, but the reading names program 7. Keeping
    // those settings would give 7 the wrong time; the 12 minutes are only what is left, so the
    // preset's 30 apply.
    const before = {programId: 0, cookTime: {hours: 1, minutes: 0}, withHeating: true};
    const {tell, rules} = open({carrier, program: before});
    tell({type: 'read', reading: {timeHours: 0, ...reading}});
    expect(rules().currentProgram).toMatchObject({programId: 7, cookingTime: {hours: 0, minutes: 30}});
    expect(rules().currentProgram.withHeating).toBe(false);
  },
);

test.each<[Link['carrier'], number, object]>([
  ['bluetooth', 0, {temperature: 75, isHeating: true, timeHours: 1, timeMinutes: 40, ingredient: 3}],
  ['bluetooth', 7, {temperature: undefined, isHeating: undefined, timeHours: 1, timeMinutes: 30}],
  ['gateway', 7, {temperature: 90, isHeating: false}],
  ['cloud', 7, {temperature: undefined, isHeating: undefined}],
])('over %s a recipe sets of program %i what may be set', (carrier, id, expected) => {
  const {tell, kept} = open({carrier});
  // The recipe gives hours but no minutes, so the preset fills them in: 1:40 for program 0 and
  // 1:30 for program 7. FISH arrives as ingredient 3.
  const recipe = parseRecipeData({
    IngredientId: 'FISH',
    Properties: [
      {Name: 'temperature', Value: 75},
      {Name: 'timeHours', Value: 1},
      {Name: 'isHeating', Value: 1},
    ],
  });
  const preset = presets.find(preset => preset.id === id);
  if (!preset) throw new Error('no such program');
  const [step] = tell({type: 'takeRecipe', preset, recipe}) ?? [];
  // Program 7 may have neither temperature nor heating set. Bluetooth and the cloud leave both
  // out, while a gateway is sent the preset's 90 degrees and no heating.
  expect(step?.values).toMatchObject({program: id, ...expected});
  expect(kept()).toMatchObject({programId: id, product: 3});
});

test('a recipe ends what only keeps its food warm; one that is refused is not remembered', () => {
  const {read, rules, cooker} = open();
  read('HEAT');
  const takeRecipe = {
    type: 'takeRecipe',
    preset: presets[0],
    recipe: parseRecipeData({}),
  } as MultiCookerEvent;
  // Calls the rules directly, because `tell` would run `done` at once and hide that nothing is
  // remembered before the answer.
  const {steps, remember} = reduceMultiCooker(cooker(), takeRecipe, rules());
  // The order matters: the warming has to stop before the new program is sent.
  expect(steps).toMatchObject([{send: 'Stop'}, {send: 'SetFullProgram'}]);
  expect(remember).toBeUndefined();
  const needs = steps?.[1]?.needs;
  expect(typeof needs === 'function' && needs({success: false})).toBe(false);
});

/**
 * Only the members that the step builders need here; `can` agrees to everything, so no step is
 * dropped for lack of support.
 */
const linkOf = (carrier: Link['carrier']) => ({carrier, can: () => true}) as unknown as Link;

test.each([
  ['QAX-PBN531', 2, 15],
  ['HVN-P530V', 2, 55],
  ['HVJ-U610V', 2, 55],
])('%s is told of a delay of 2:15 before 40 minutes as %i:%i', (model, delayedHours, delayedMinutes) => {
  const {currentPreset, currentProgram} = joinProgram({programId: 0}, presets);
  if (!currentPreset) throw new Error('no such program');
  // The delay is 135 minutes, or 2:15. Models that count until the food is ready get the preset's
  // 40 minutes on top: 175, or 2:55.
  const steps = delayedStartSteps(model, currentPreset, currentProgram, 135, linkOf('bluetooth'));
  expect(steps).toMatchObject([{values: {delayedHours, delayedMinutes}, pause: 500}, {send: 'Start'}]);
});

test.each([
  ['QAX-PBN531', false],
  ['HVJ-U610V', true],
])('%s takes a program without a word: %s', (model, isTaken) => {
  const [preset] = presets;
  if (!preset) throw new Error('no program');
  const [step] = choiceSteps(model, preset, linkOf('bluetooth'));
  if (typeof step?.needs !== 'function') throw new Error('any answer would do');
  // An empty answer is neither a yes nor a no. QAX-PBN531 has to confirm the program, while for
  // HVJ-U610V it is enough not to refuse.
  expect(step.needs({})).toBe(isTaken);
});
