/*
 * Checks the kettle's light from its colours up to the commands sent. The first tests cover the
 * colour scheme alone; the night light ones then read it from canned replies, pass the reading
 * through reduceLighting and run the resulting steps against a fake link. The last test makes sure
 * that quick changes build on one another.
 */
import {runSteps} from '@/entities/appliance';
import {KETTLE_CODES_DEFAULT} from '@/entities/kettle';
import type {Link} from '@/entities/link';
import type {Reply} from '@/shared/ble';
import {initialLighting, reduceLighting} from './lighting';
import {lightReadings} from './read';
import {middleColour, readScheme, schemeValues} from './scheme';
import type {LightingTraits} from './types';

const traits: LightingTraits = {...KETTLE_CODES_DEFAULT, name: 'night'};

// The start alone does not settle the middle: from #123456 the light goes by #C34CFF towards
// #0000FF, but by #FF99CF towards #654321.
test.each([
  ['#FF99CF', '#FF0000', '#00FF00'],
  ['#0000FF', '#0000FF', '#0000FF'],
  ['#123456', '#FF99CF', '#FF99CF'],
  ['#123456', '#0000FF', '#C34CFF'],
  ['#123456', '#654321', '#FF99CF'],
])('from %s to %s the light goes by %s', (start, end, middle) => {
  expect(middleColour(start, end)).toBe(middle);
});

test('a scheme that was read is written back as it was', () => {
  const scheme = {startColor: '#0A141E', endColor: '#FF0000', brightness: 10};
  // A brightness of 10 percent goes out as 26, that is 25.5 of 255 rounded up, and has to come
  // back as 10. The three percentages say where the colours stand and are no part of the scheme
  // that is read back.
  const values = schemeValues(scheme, [35, 70, 100]);
  expect(values).toMatchObject({
    startPercent: 35,
    middlePercent: 70,
    endPercent: 100,
    startBrightness: 26,
    'startColor.colorRed': 10,
    'startColor.colorGreen': 20,
    'startColor.colorBlue': 30,
  });
  expect(readScheme(values as Reply)).toEqual(scheme);
  // One missing channel is enough to give up the whole scheme.
  expect(readScheme({...(values as Reply), 'endColor.colorRed': undefined})).toBeNull();
});

describe('the night light', () => {
  const colours = schemeValues({startColor: '#0000FF', endColor: '#FF0000', brightness: 100}, [0, 50, 100]);
  // Replies by command name. A test spreads these and replaces the one that it wants to spoil.
  const answers = (kettle: Partial<Reply>): Record<string, Partial<Reply> | null> => ({
    GetFullProgram: kettle,
    GetColorScheme: colours as Reply,
    GetNightLightChangeTime: {timeSeconds: 60},
  });
  // Only send is needed for reading, hence the cast. A command without a canned reply gets null.
  const read = (replies: Record<string, Partial<Reply> | null>) =>
    lightReadings.night.read({send: async name => replies[name] ?? null} as Link, traits);

  // Program 3 is the night light, but it counts as on only together with state 2: the first case
  // has the same program and is off.
  test.each([
    ['off while the kettle stands idle', {state: 0, program: 3}, {isOn: false, isBusy: false}],
    ['on while it is the program', {state: 2, program: 3}, {isOn: true, isBusy: false}],
    ['not to be had while the kettle boils', {state: 2, program: 0}, {isOn: false, isBusy: true}],
    ['not to be had without the kettle’s base', {state: 4, program: 0}, {isOn: false, isBusy: true}],
  ])('is %s', async (_what, kettle, {isOn, isBusy}) => {
    expect(await read(answers(kettle))).toMatchObject({light: {isOn, changeTime: 60}, isBusy});
  });

  test('is not shown until all has been read', async () => {
    // One command left unanswered, or a scheme without colours, makes the whole reading null, so
    // no half-known light reaches the page.
    expect(await read({...answers({state: 0}), GetNightLightChangeTime: null})).toBeNull();
    expect(await read({...answers({state: 0}), GetColorScheme: {}})).toBeNull();
  });

  // A temperature of 0 is not sent on but replaced by 90, while 70 goes out as it was read.
  test.each([
    [0, 90],
    [70, 70],
  ])('starts with the water at %i degrees set to %i', async (temperature, sent) => {
    const reading = await read(answers({state: 0, program: 0, temperature, boilingDuration: 130}));
    // The reading has to go in first: the steps take the water from the state, and so send its
    // boiling duration of 130 rather than the initial 128.
    const {state} = reduceLighting(initialLighting, {type: 'read', reading}, traits);
    const {steps} = reduceLighting(state, {type: 'switch', isOn: true}, traits);
    // The first step is left out here: it asks for the kettle's program, as the next test shows.
    expect(steps?.slice(1).map(({send, values, needs}) => [send, values, needs])).toEqual([
      ['SetFullProgram', {program: 3, paletteID: 1, temperature: sent, boilingDuration: 130}, 'success'],
      ['SetPalette', {paletteID: 1, paletteID1: 1, state: true}, 'noError'],
      ['Start', undefined, undefined],
    ]);
  });

  // The last column is what follows the question about the program. In the last two rows the
  // kettle is busy with a program other than 3, so nothing follows and its work goes on.
  test.each([
    ['on', true, {state: 0, program: 0}, ['SetFullProgram', 'SetPalette', 'Start']],
    ['off', false, {state: 2, program: 3}, ['SetPalette', 'Stop']],
    ['on', true, {state: 2, program: 0}, []],
    ['off', false, {state: 2, program: 1}, []],
  ])('switched %s never cuts off what was begun by hand', async (_what, isOn, kettle, sent) => {
    const {steps = [], failed} = reduceLighting(initialLighting, {type: 'switch', isOn}, traits);
    // Every other command gets a reply that meets both needs, success and noError, so only the
    // kettle's own state can end the run.
    const send = jest.fn(async (command: string) =>
      command === 'GetFullProgram' ? kettle : {success: true, error: 0},
    );
    const ending = await runSteps({send, keep: () => () => undefined} as Partial<Link> as Link, steps);
    expect(send.mock.calls.map(([command]) => command)).toEqual(['GetFullProgram', ...sent]);
    expect(ending === 'done').toBe(sent.length > 0);
    // Whatever the kettle was doing, a failed switch asks for a new reading.
    expect(failed?.(initialLighting).isReadAgain).toBe(true);
  });
});

test('two colours chosen in haste are both kept', () => {
  const first = reduceLighting(initialLighting, {type: 'paint', change: {startColor: '#0000FF'}}, traits);
  // Starts from the state that the first choice left, with no answer in between. Its command
  // carries the whole scheme, so the blue start has to be in it as well.
  const second = reduceLighting(first.state, {type: 'paint', change: {endColor: '#FF0000'}}, traits);
  expect(second.steps?.[0]?.values).toMatchObject({'startColor.colorBlue': 255, 'endColor.colorRed': 255});
});
