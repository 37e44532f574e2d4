import {twoDigits} from '@/shared/lib/numbers';

export const WEEK = ['Пн', 'Вт', 'Ср', 'Чт', 'Пт', 'Сб', 'Вс'] as const;

export type Trays = 1 | 2;

type Feeding = {
  /** Some of `WEEK`. */
  days: readonly string[];
  /** In the phone's own time. */
  hours: number;
  minutes: number;
  /** For each tray. */
  portions: readonly number[];
  isOn: boolean;
};

/** A plan as it is listed, with the record that it was read from. Its `id` stays when it is switched. */
export type ParsedMealPlan = Feeding & {id: string; record: string; time: string};

export const countTrays = (dpMap: {manual_feed?: string; manual_feed2?: string}): Trays =>
  dpMap.manual_feed && dpMap.manual_feed2 ? 2 : 1;

export const parseMealPlans = (text: unknown, trays: Trays): ParsedMealPlan[] => {
  const width = widthOf(trays);
  const records = mealPlanText(text).match(new RegExp(`.{1,${width}}`, 'g')) ?? [];
  return records
    .map(record => record.padStart(width, '0'))
    .filter(record => !isBlank(record))
    .map(readRecord);
};

const readRecord = (record: string, place: number, records: string[]): ParsedMealPlan => {
  const content = record.slice(0, -2);
  const twins = records.slice(0, place).filter(other => other.startsWith(content)).length;
  const [flags = 0, hours = 0, minutes = 0, ...rest] = (record.match(/../g) ?? []).map(byte =>
    Number.parseInt(byte, 16),
  );
  return {
    id: `${content}-${twins}`,
    record,
    days: WEEK.filter((_, place) => flags & flagOf(place)),
    hours,
    minutes,
    time: `${twoDigits(hours)}:${twoDigits(minutes)}`,
    portions: rest.slice(0, -1),
    isOn: rest.at(-1) === 1,
  };
};

/** The record of a plan. `portions` has one count for each tray of the feeder. */
export const writeMealPlan = ({days, hours, minutes, portions, isOn}: Feeding) => {
  const flags = WEEK.reduce((sum, day, place) => sum + (days.includes(day) ? flagOf(place) : 0), 0);
  return [flags, hours, minutes, ...portions, Number(isOn)].map(toHex).join('');
};

/** The same plan, on or off. Only its last bit says so; whatever else the feeder keeps there stays. */
export const switchMealPlan = ({record}: ParsedMealPlan, isOn: boolean) => {
  const last = Number.parseInt(record.slice(-1), 16);
  return record.slice(0, -1) + ((last & ~1) | Number(isOn)).toString(16);
};

/** What the feeder is told. Without any plan it wants a blank one. */
export const joinMealPlans = (records: string[], trays: Trays) =>
  records.join('') || '0'.repeat(widthOf(trays));

/** The text with a plan's new record in its place, or at the end if the feeder no longer has the plan. */
export const replaceMealPlan = (plans: ParsedMealPlan[], {id}: ParsedMealPlan, record: string) => {
  const records = plans.map(plan => (plan.id === id ? record : plan.record));
  return [...records, ...(plans.some(plan => plan.id === id) ? [] : [record])].join('');
};

/** As the feeder reports it: one that has no plans yet may report nothing. */
export const mealPlanText = (text: unknown) =>
  typeof text === 'string' && /^[\da-f]*$/i.test(text) ? text : '';

const widthOf = (trays: Trays) => (trays === 2 ? 12 : 10);

const isBlank = (record: string) => /^0+[01]$/.test(record);

/** Monday has the highest bit but one. */
const flagOf = (place: number) => 1 << (6 - place);

const toHex = (byte: number) => byte.toString(16).padStart(2, '0');
