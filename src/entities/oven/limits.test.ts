/*
 * Checks which temperatures and times may be chosen for an oven program, and which hints explain
 * the limits. Lists are compared by their first and last values only.
 */
import {cookingTimesFor, hintsFor, isInLastMinutes, temperaturesFor} from './limits';

const ends = (list: {value: string | number}[]) => [list[0]?.value, list.at(-1)?.value];

test('only both heaters together make it hotter than 180 degrees', () => {
  expect(ends(temperaturesFor('BOTH'))).toEqual(['40', '230']);
  expect(ends(temperaturesFor('TOP'))).toEqual(['40', '180']);
});

// At 200 degrees the longest time falls from 600 to 240 minutes. A change begins one minute past
// the time worked, so 7 gives 8; after 240 minutes at great heat only 241 is left.
test.each([
  ['a new program', {temperature: 195}, ['5', '600']],
  ['great heat', {temperature: 200}, ['5', '240']],
  ['a program that waits', {isChangeMode: true}, ['1', '600']],
  ['a program at work', {isChangeMode: true, workingTime: 7}, ['8', '600']],
  [
    'one that has worked for longer than anybody may choose',
    {temperature: 200, workingTime: 240},
    ['241', '241'],
  ],
])('the times for %s', (_what, differing, range) => {
  const program = {temperature: 180, cookingTime: 60, workingTime: 0, isChangeMode: false, ...differing};
  expect(ends(cookingTimesFor(program))).toEqual(range);
});

// Of 60 minutes, 49 worked leave 11 and the lock holds; 50 leave 10 and it opens. From then on the
// hints are those of a free program.
test('what the program locks opens ten minutes before its end', () => {
  const locked = {isTemperatureSettingAvailable: false, isTimeSettingAvailable: true};
  const free = {isTemperatureSettingAvailable: true, isTimeSettingAvailable: true};
  const program = {temperature: 200, cookingTime: 60, workingTime: 49};
  const atTheEnd = {...program, workingTime: 50};
  expect([program, atTheEnd].map(isInLastMinutes)).toEqual([false, true]);
  expect(hintsFor(program, locked)).toEqual({cookingTime: expect.stringContaining('за 10 минут')});
  for (const hints of [hintsFor(atTheEnd, locked), hintsFor(program, free)]) {
    expect(hints.temperature).toContain('выше 180°C');
    expect(hints.cookingTime).toContain('не более 2 часов');
  }
  // At exactly 180 degrees, with an hour to cook, no limit needs explaining.
  expect(hintsFor({...program, temperature: 180}, free)).toEqual({});
});
