/*
 * Checks how a feeder's text becomes plans and goes back, how a plan is found again after the list
 * has changed, and how the next feeding is told. A record is hex bytes: days, hours, minutes, the
 * portions of each tray, and on or off. That makes ten digits with one tray and twelve with two.
 */
import {
  followMealPlan,
  joinMealPlans,
  nextFeeding,
  type ParsedMealPlan,
  parseMealPlans,
  replaceMealPlan,
  switchMealPlan,
  type Trays,
  WEEK,
  writeMealPlan,
} from '.';

const feeding = {days: WEEK, hours: 8, minutes: 30, portions: [5], isOn: true};

// The days are bits with the first of `WEEK` highest: 7c is 1111100, its first five days, and 01
// is Sunday alone. The hour 12 is hex for 18.
test.each([
  ['7f081e0501', 1, feeding],
  ['7c1200030200', 2, {days: WEEK.slice(0, 5), hours: 18, minutes: 0, portions: [3, 2], isOn: false}],
  ['0117140001', 1, {days: ['Вс'], hours: 23, minutes: 20, portions: [0], isOn: true}],
] as const)('the record %s of a feeder with %d trays is read and written', (record, trays, plan) => {
  expect(parseMealPlans(record, trays)).toMatchObject([plan]);
  expect(writeMealPlan(plan)).toBe(record);
});

// A record without days is not listed, whatever its last byte. One that is cut short is: the lone
// 0a after ten digits gives days, and its missing time reads 00:00.
test.each<[unknown, Trays, string[]]>([
  [undefined, 1, []],
  ['', 2, []],
  ['no plans', 1, []],
  ['00000000000000000001', 1, []],
  ['000000000001', 2, []],
  ['00000000007F081E05017c12000300', 1, ['08:30', '18:00']],
  ['7f081e05010a', 1, ['08:30', '00:00']],
])('the text %j of a feeder with %d trays lists %j', (text, trays, times) => {
  expect(parseMealPlans(text, trays).map(({time}) => time)).toEqual(times);
});

test('a plan is switched by its last bit alone; the last one that is deleted leaves a blank', () => {
  const [plan, odd] = parseMealPlans('7f081e05017f081e0502', 1);
  expect(plan && switchMealPlan(plan, false)).toBe('7f081e0500');
  expect(odd && switchMealPlan(odd, true)).toBe('7f081e0503');
  expect(joinMealPlans([], 1)).toBe('0000000000');
  expect(joinMealPlans([], 2)).toBe('000000000000');
});

const [MORNING, NOON, EVENING, NIGHT, OFF] = [
  '7f08000501',
  '7f0c000501',
  '7f12000501',
  '7f17000501',
  '7f08000500',
] as const;

// The followed plan is MORNING. When it is gone and nothing has come in its place, it is kept as
// it was, and saving adds NIGHT at the end.
test.each([
  ['switched off', [OFF, NOON], [NIGHT, NOON]],
  ['changed', [EVENING, NOON], [NIGHT, NOON]],
  ['changed, and now the last', [NOON, EVENING], [NOON, NIGHT]],
  ['left alone, while another was deleted and one was added', [MORNING, EVENING], [NIGHT, EVENING]],
  ['deleted', [NOON], [NOON, NIGHT]],
])('a plan that was %s elsewhere is still the one that is saved', (_what, changed, saved) => {
  const before = parseMealPlans(MORNING + NOON, 1);
  const now = parseMealPlans(changed.join(''), 1);
  const plan = followMealPlan(before[0] as ParsedMealPlan, before, now);
  expect(replaceMealPlan(now, plan, NIGHT)).toBe(saved.join(''));
});

/**
 * A Monday, so the first argument of `at` counts the days from Monday: 6 is Sunday the 10th.
 */
const MONDAY = 4; // of January 2027
const at = (day: number, hours: number, minutes = 0) => new Date(2027, 0, MONDAY + day, hours, minutes);
const on = (hours: number, ...days: string[]) => writeMealPlan({...feeding, days, hours, minutes: 0});

// At 08:00 sharp Monday's feeding at 08:00 is not announced; a minute later the one of next week
// is. Plans that are off or have no days don't count.
test.each([
  [at(6, 10), [on(18, 'Вс')], 'Сегодня в 18:00'],
  [at(6, 10), [on(8, 'Вс')], 'Воскресенье в 08:00'],
  [at(2, 10), [on(8, 'Сб')], 'Субботу в 08:00'],
  [at(5, 21), [on(8, 'Пн')], 'Послезавтра в 08:00'],
  [at(5, 21), [on(8, 'Пн'), on(9, 'Вс'), on(20, 'Сб')], 'Завтра в 09:00'],
  [at(0, 8), [on(8, 'Пн')], 'Не установлено'],
  [at(0, 8, 1), [on(8, 'Пн')], 'Понедельник в 08:00'],
  [at(0, 7), [writeMealPlan({...feeding, isOn: false})], 'Не установлено'],
  [at(0, 7), [on(8)], 'Не установлено'],
])('at %s the plans %j feed next: %s', (now, records, text) => {
  expect(nextFeeding(parseMealPlans(records.join(''), 1), now)).toBe(text);
});
