/*
 * Keeps the user's biometrics and weighings, and turns the weighings into averaged points for a
 * chart or into a paged history. Both views sort a copy with the newest first, so the stored order
 * doesn't matter. The chart groups by the phone's calendar before it averages.
 */
import type {Weighing} from '../user';
import {type Operations, Refusal} from './operation';

/** What the body scales leave in the cloud, and the facts by which it is judged. */
export const weighings: Operations = {
  'GET /v1/profile/biometrics': ({user}) => user.biometrics,

  'PUT /v1/profile/biometrics': ({user, body}) => {
    // The defaults serve only the check; just the fields that were sent are stored.
    const {height = 100, targetWeight = 0} = body;
    if (height < 30 || height > 300 || targetWeight < 0) throw new Refusal(422, 'ValidationError');
    Object.assign(user.biometrics, body);
  },

  'POST /v1/anthropometrics': ({user, body}) => {
    const {weight, bmi, date, impedance} = body;
    if (!Number.isInteger(weight) || typeof bmi !== 'number') throw new Refusal(400, 'ValidationError');
    // The 0 makes the first id 1, as `Math.max` of nothing is -Infinity.
    const id = Math.max(0, ...user.weighings.map(one => one.id)) + 1;
    user.weighings.push({id, date, weight, bmi, impedance});
  },

  // One point for each day, or for each month of a year, as the phone's calendar has them.
  'GET /v1/anthropometrics': ({user, query, headers}) => {
    // A missing date parses to NaN, and comparisons with NaN are false, so that side of the range
    // stays open.
    const [start, end] = ['startDate', 'endDate'].map(name => Date.parse(query.get(name) ?? ''));
    const length = query.get('period') === 'YEAR' ? 'yyyy-mm'.length : 'yyyy-mm-dd'.length;
    const offset = readOffset(String(headers['x-timezone']));
    const slots = new Map<string, Weighing[]>();
    for (const one of newestFirst(user.weighings)) {
      const time = Date.parse(one.date);
      if (time < (start ?? 0) || time > (end ?? 0)) continue;
      // Shifting the time makes the UTC text show the phone's local date: 22:30 UTC on 31 March at
      // +03:00 falls on 1 April, and so in April's slot for a year.
      const slot = new Date(time + offset).toISOString().slice(0, length);
      // The map keeps the order of insertion, so the newest slot comes first.
      slots.set(slot, [...(slots.get(slot) ?? []), one]);
    }
    return {anthropometrics: [...slots.values()].map(average)};
  },

  'GET /v1/anthropometrics/history': ({user, query}) => {
    const [offset, limit] = [Number(query.get('offset')), Number(query.get('limit'))];
    const page = newestFirst(user.weighings).slice(offset, offset + limit);
    return {history: page.map(({id, weight, date}) => ({id, weight, date}))};
  },

  'PUT /v1/anthropometrics/history': ({user, query, body}) => {
    const weighing = user.weighings.find(({id}) => id === Number(query.get('info_id')));
    if (!weighing) throw new Refusal(404, 'NotFound');
    // BMI grows in proportion to weight at the same height: from 70000 to 77000 a BMI of 22
    // becomes 24.2. This must run before the old weight is overwritten.
    weighing.bmi *= body.weight / weighing.weight;
    weighing.weight = body.weight;
  },

  'DELETE /v1/anthropometrics/history': ({user, query}) => {
    user.weighings = user.weighings.filter(({id}) => id !== Number(query.get('info_id')));
  },
};

function newestFirst(list: Weighing[]) {
  return list.toSorted((one, other) => Date.parse(other.date) - Date.parse(one.date));
}

/** "GMT+03:00" in ms. */
function readOffset(zone: string) {
  // A zone that doesn't match gives an offset of 0. "GMT-05:30" gives -19,800,000.
  const [, sign, hours, minutes] = zone.match(/([+-])(\d\d):(\d\d)$/) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours ?? 0) * 60 + Number(minutes ?? 0)) * 60_000;
}

/**
 * The group comes sorted, so its date is that of the newest weighing.
 */
function average(group: Weighing[]) {
  const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  // Weighings without impedance still count for weight and BMI but not for the body's composition.
  // If none has it, the field is left undefined, since the mean of an empty list would be NaN.
  const measured = group.flatMap(({impedance}) => impedance ?? []);
  const part = (name: keyof (typeof measured)[number]) => mean(measured.map(one => one[name]));
  return {
    date: group[0]?.date,
    averageWeight: Math.round(mean(group.map(({weight}) => weight))),
    bmi: mean(group.map(({bmi}) => bmi)),
    impedance: measured.length
      ? {
          boneMassGrams: part('boneMassGrams'),
          fatPercent: part('fatPercent'),
          muscleMassGrams: part('muscleMassGrams'),
          waterPercent: part('waterPercent'),
        }
      : undefined,
  };
}
