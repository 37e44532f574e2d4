/*
 * Tests the wheels of a date without drawing them: what each one shows, and which date comes out
 * when one is turned and the bounds are applied.
 */
import {columnsOf, within} from './columns';

const bounds = {minimumDate: new Date(2020, 0, 15), maximumDate: new Date(2024, 5, 10)};

/**
 * Does what DateWheel does on a turn: picks first, then applies the bounds. The option must be
 * among those the column offers for the date before the turn.
 */
const turn = (date: Date, column: string, option: string) => {
  const {options, pick} = columnsOf.date(date, bounds).find(({name}) => name === column) ?? fail();
  return within(pick(date, options.indexOf(option)), bounds);
};

// In the bounded cases the picked dates would be 3 January 2020 and 1 September 2024, both outside
// the bounds, so the bound itself is expected.
test.each([
  ['a turn of one wheel keeps the others', new Date(2021, 4, 20), 'Год', '2023', new Date(2023, 4, 20)],
  ['a shorter month ends the day', new Date(2021, 0, 31), 'Месяц', 'февраль', new Date(2021, 1, 28)],
  ['a common year ends the 29th of February', new Date(2024, 1, 29), 'Год', '2023', new Date(2023, 1, 28)],
  ['nothing comes before the earliest date', new Date(2021, 0, 3), 'Год', '2020', bounds.minimumDate],
  ['nothing comes after the latest date', new Date(2023, 8, 1), 'Год', '2024', bounds.maximumDate],
])('%s', (_, date, column, option, result) => {
  expect(turn(date, column, option)).toEqual(result);
});

test.each([
  [new Date(2019, 0, 1), {minimumDate: bounds.minimumDate}, bounds.minimumDate],
  [new Date(2025, 0, 1), {maximumDate: bounds.maximumDate}, bounds.maximumDate],
])('one bound alone holds too: %p', (date, bound, result) => {
  expect(within(date, bound)).toEqual(result);
});

// Checks that `index` points at the matching option, also where a list doesn't start at 0: days
// start at 1 and the years here at 2020.
test('each wheel shows its part of the date', () => {
  const shown = (mode: 'date' | 'time') =>
    columnsOf[mode](new Date(2024, 1, 9, 7, 5), bounds).map(({options, index}) => options[index]);
  expect(shown('date')).toEqual(['09', 'февраль', '2024']);
  expect(shown('time')).toEqual(['07', '05']);
});
