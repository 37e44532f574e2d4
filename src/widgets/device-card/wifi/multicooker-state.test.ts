/*
 * Checks how a reading of a multicooker turns into the text, minutes and cooking flag for a card,
 * the failed reading included.
 */
import type {WiFiMultiCookerState} from '@/shared/api';
import {initialMulticooker, showMulticooker} from './multicooker-state';

const read = (state: object) => state as WiFiMultiCookerState;

test('a reading that changes nothing is the same object', () => {
  const multicooker = showMulticooker(initialMulticooker, read({workMode: 'COOKING', remainTime: 5}));
  // `toBe` compares identity, not content: `useCardState` sets state when the object differs, so
  // an equal copy would redraw the card after each reading.
  expect(showMulticooker(multicooker, read({workMode: 'COOKING', remainTime: 5}))).toBe(multicooker);
});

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
  // The null row skips the cast and arrives as a failed reading.
  expect(showMulticooker(initialMulticooker, state && read(state))).toEqual(shown);
});
