/*
 * Checks how a humidifier's reading becomes what the app shows: the status label, the water gauge
 * and the humidity bounds. These cases run readHumidifier over a fake reading. The last one stops
 * at the values themselves, to see which data point feeds which on products with a map of their
 * own.
 */
import {fakeReading} from '../tuya/family/fake-reading';
import {dataPointsOf, humidifierDataMap, readHumidifier} from './humidifier';

const read = (state: Record<string, unknown>, known = {}) =>
  readHumidifier(fakeReading(humidifierDataMap.dp, state, known));

// A fault with a label wins even when no switch is reported. Fault 7 has no label and is not 0
// either, so the text stays empty rather than claiming that the humidifier works.
test.each([
  ['Устройство недоступно', {switch: true}, {isOnline: false}],
  ['Не готов к работе', {}, {state: undefined}],
  ['Нет воды', {switch: true, fault: 1}, {}],
  ['Ошибка! Код ошибки 2! ', {fault: 2}, {}],
  ['', {switch: true, fault: 7}, {}],
  ['', {switch: true, fault: 0}, {state: {switch: true}}],
  ['Увлажняет', {switch: true, fault: 0}, {}],
  ['Готов к работе', {switch: false}, {}],
  ['', {level: 'level_1'}, {}],
])('a humidifier says "%s" with %j and %j', (label, state, known) => {
  expect(read(state, known).statusLabel).toBe(label);
});

test('a humidifier out of reach shows nothing of what it said before', () => {
  expect(read({switch: true, humidity_current: 40}, {isOnline: false})).toMatchObject({
    isLoading: false,
    state: undefined,
    humidity_current: undefined,
  });
});

// Steps outside 1 to 7 are not clamped: 8 gives undefined, not 100.
test.each([
  [1, 15],
  [7, 100],
  [8, undefined],
])('step %i of the water gauge is %s percent', (level_current, percent) => {
  expect(read({level_current}).water_level_current).toBe(percent);
});

// The first value of the list is dropped, so 0, 40, 45, 75 gives 40 to 75, and a list of 0 alone
// leaves nothing. A lone min of 30 is not kept either: both bounds fall back together to 40 and
// 80.
test.each([
  [{humset: {range: ['0', '40', '45', '75']}}, 40, 75],
  [{humidity_set: {min: 30, max: 70}}, 30, 70],
  [{humidity_set: {min: 30}}, 40, 80],
  [{humset: {range: ['0']}}, 40, 80],
])('with the schema %j the humidity is set between %i and %i percent', (schema, ...bounds) => {
  const state = Object.fromEntries(Object.keys(schema).map(code => [code, '']));
  const {minHumidity, maxHumidity} = readHumidifier(fakeReading(humidifierDataMap.dp, state, {}, schema));
  expect([minHumidity, maxHumidity]).toEqual(bounds);
});

test('on one product ioniser and lamp have changed places, on another the front panel has no light', () => {
  const state = {anion: false, sterilization: true, backlight_switch: true};
  const valuesOn = (productId: string) => fakeReading(dataPointsOf(productId), state).values;
  expect(valuesOn('w3ybe8tnxlq2gko6')).toEqual({...state, anion: true, sterilization: false});
  expect(valuesOn('u5jdp0mkhr7sqxe3')).toEqual({anion: false, sterilization: true});
});
