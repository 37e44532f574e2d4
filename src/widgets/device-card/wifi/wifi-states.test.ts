/*
 * Checks the pure rules behind the kettle and multicooker cards: what a reading makes of the shown
 * state, and which command a press on the power button yields. Kettle states are mostly built by
 * `showKettle` from a raw reading, so the press cases exercise both steps together.
 */
import type {WiFiKettleState, WiFiMultiCookerState} from '@/shared/api';
import {initialKettle, pressPower, showKettle} from './kettle-state';
import {initialMulticooker, showMulticooker} from './multicooker-state';

/**
 * The cast to both types lets one helper serve both families with readings that lack fields.
 */
const read = (state: object) => state as WiFiKettleState & WiFiMultiCookerState;
const warm = {currentTemperature: 40, temperature: 70, boilingDuration: 5};

test.each<[object | null, string, boolean | undefined]>([
  [{state: 0}, 'Готов к работе', false],
  [{state: 1}, 'Нагревает', true],
  [{state: 2}, 'Нагревает', true],
  [{state: 3}, 'Нагревает', true],
  [{state: 4}, 'as before', undefined],
  [{}, 'as before', undefined],
  [null, 'Недоступен', undefined],
])('a kettle that says %j is shown as "%s"', (state, status, isWorked) => {
  const reading = state && read(state);
  // The text set beforehand tells a kept status from a new one: state 4 and a missing state leave
  // it, while `isWorked` still becomes undefined.
  expect(showKettle({...initialKettle, status: 'as before'}, reading)).toMatchObject({status, isWorked});
});

test('a kettle that only boils is shown on its way to 100 degrees; one that is silent has no readings', () => {
  const kettle = showKettle(initialKettle, read({state: 2, ...warm}));
  expect(kettle).toMatchObject({currentTemperature: 40, temperature: 70, warmTemperature: 70});
  // A reported 0 falls through `|| 100`, so the bar aims at 100 while `warmTemperature` stays 0.
  expect(showKettle(kettle, read({state: 1, temperature: 0}))).toMatchObject({
    temperature: 100,
    warmTemperature: 0,
  });
  // A failed reading does not keep the earlier 40, 70 and 5: each number returns to its fallback.
  expect(showKettle(kettle, null)).toMatchObject({
    currentTemperature: 0,
    temperature: 100,
    boilingDuration: 0,
  });
});

test('a reading that changes nothing is the same object', () => {
  const kettle = showKettle(initialKettle, read({state: 2, ...warm}));
  expect(showKettle(kettle, read({state: 2, ...warm}))).toBe(kettle);
  const multicooker = showMulticooker(initialMulticooker, read({workMode: 'COOKING', remainTime: 5}));
  expect(showMulticooker(multicooker, read({workMode: 'COOKING', remainTime: 5}))).toBe(multicooker);
});

// The reading `{state: 0}` names no duration, so its boil command carries 0 and not the initial 2.
// With 70 to keep, the flag decides: false gives 'heat', true gives 'boil' with 70 and 5. State 9
// leaves `isWorked` undefined, hence no command.
test.each([
  ['a running one stops', {state: 3, ...warm}, false, {name: 'stop'}, 'Готов к работе'],
  ['one that boils', {state: 0}, false, {name: 'boil', warmTemperature: 0, boilingDuration: 0}, 'Нагревает'],
  ['one that keeps warm', {state: 0, ...warm}, false, {name: 'heat', warmTemperature: 70}, 'Нагревает'],
  [
    'one that boils before it keeps warm',
    {state: 0, ...warm},
    true,
    {name: 'boil', warmTemperature: 70, boilingDuration: 5},
    'Нагревает',
  ],
  ['one in an unknown state is sent nothing', {state: 9}, false, undefined, 'Недоступен'],
])('the power button of a kettle: %s', (_what, state, isHeatingWithBoiling, command, status) => {
  const pressed = pressPower(showKettle(initialKettle, read(state)), isHeatingWithBoiling);
  expect(pressed.command).toEqual(command);
  expect(pressed.kettle.status).toBe(status);
});

test('a kettle that has not been read boils', () => {
  // The initial state has `isWorked` false rather than undefined, so a press before the first
  // reading does send a command, with the initial duration of 2.
  expect(pressPower(initialKettle, false).command).toEqual({
    name: 'boil',
    warmTemperature: 0,
    boilingDuration: 2,
  });
});

// An unknown mode loses its text but keeps its 5 minutes; WARMING has a text of its own yet does
// not count as cooking.
test.each([
  [
    {workMode: 'COOKING', remainTime: 35},
    {status: 'Готовит', remainTime: 35, isCooking: true},
  ],
  [{workMode: 'WARMING'}, {status: 'Подогревает', remainTime: 0, isCooking: false}],
  [{}, {status: 'Готова к работе', remainTime: 0, isCooking: false}],
  [
    {workMode: 'DANCING', remainTime: 5},
    {status: '', remainTime: 5, isCooking: false},
  ],
  [null, {status: 'Выключено', remainTime: 0, isCooking: false}],
])('a multicooker that says %j', (state, shown) => {
  expect(showMulticooker(initialMulticooker, state && read(state))).toEqual(shown);
});
