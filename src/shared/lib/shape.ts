import {getPropAny} from './props';

/**
 * What the app needs of a value that comes from outside. It gives what can be used of the value; undefined: nothing.
 *
 *     const room = record({id: text}, {roomName: text});
 *     type Room = Shaped<typeof room>; // {id: string; roomName?: string}
 *     room({id: '7', roomName: null, colour: 'red'}); // {id: '7'}
 *     room({roomName: 'Kitchen'}); // undefined
 */
export type Shape<T> = (value: unknown) => T | undefined;

export type Shaped<S extends Shape<unknown>> = Exclude<ReturnType<S>, undefined>;

export const text: Shape<string> = value => (typeof value === 'string' ? value : undefined);
export const number: Shape<number> = value => (typeof value === 'number' ? value : undefined);
export const flag: Shape<boolean> = value => (typeof value === 'boolean' ? value : undefined);

/** The three kinds in which appliances tell of themselves. */
export const plain: Shape<string | number | boolean> = value => text(value) ?? number(value) ?? flag(value);

/** The cloud writes some ids as numbers. */
export const id: Shape<string> = value => text(value) ?? number(value)?.toString();

/** The cloud writes some numbers as text. */
export const numeric: Shape<number> = value => {
  const read = text(value)?.trim() ? Number(value) : number(value);
  return Number.isNaN(read) ? undefined : read;
};

/** A moment as text, such as "2027-01-01T12:00:00Z". */
export const date: Shape<string> = value =>
  Number.isNaN(Date.parse(text(value) ?? '')) ? undefined : text(value);

/** The same as a `Date`, for what the phone keeps: JSON has made a text of it. */
export const moment: Shape<Date> = value => {
  const written = date(value);
  return written === undefined ? undefined : new Date(written);
};

/** One of the texts that the app knows; any other counts as absent. */
export const oneOf =
  <const T extends string>(known: readonly T[]): Shape<T> =>
  value =>
    known.find(one => one === value);

/** A text of which the app knows some. Those of a newer cloud pass too: whoever looks one up expects to find nothing. */
export const openText =
  <T extends string>(): Shape<T> =>
  value =>
    text(value) as T | undefined;

/** Puts the other value in the place of what is absent or doesn't fit. */
export function orElse<T>(shape: Shape<T>, other: NoInfer<T>): Shape<T>;
export function orElse<T, Other>(shape: Shape<T>, other: Other): Shape<T | Other>;
export function orElse<T>(shape: Shape<T>, other: T): Shape<T> {
  return value => shape(value) ?? other;
}

/** Drops each entry that doesn't fit. If none of them fits, it isn't such a list at all, and not an empty one either. */
export const list =
  <T>(entry: Shape<T>): Shape<T[]> =>
  value => {
    if (!Array.isArray(value)) return undefined;
    const entries = value.map(entry).filter(one => one !== undefined);
    return entries.length || !value.length ? entries : undefined;
  };

/** A list of the cloud's, which may leave an empty one out or write null for it. */
export const listOrNone =
  <T>(entry: Shape<T>): Shape<T[]> =>
  value =>
    list(entry)(value ?? []);

/** A record by names that come from outside. Drops each entry that doesn't fit. */
export const recordOf =
  <T>(entry: Shape<T>): Shape<Record<string, T>> =>
  value => {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(value).map(([name, one]) => [name, entry(one)] as const);
    return Object.fromEntries(entries.filter((one): one is [string, T] => one[1] !== undefined));
  };

/** The core must be there, the rest may be. What the shape doesn't name is left behind. */
export const record =
  <Core extends Shapes, Rest extends Shapes = Record<never, never>>(
    core: Core,
    rest?: Rest,
  ): Shape<Flat<Fields<Core> & Partial<Fields<Rest>>>> =>
  value => {
    if (!isRecord(value)) return undefined;
    const fields: Record<string, unknown> = {};
    for (const [name, shape] of Object.entries<Shape<unknown>>({...core, ...rest})) {
      const field = shape(getPropAny(value, name));
      if (field !== undefined) fields[name] = field;
      else if (Object.hasOwn(core, name)) return undefined;
    }
    return fields as Flat<Fields<Core> & Partial<Fields<Rest>>>;
  };

/** The record with which a store begins, made of the values that its fields bring along by `orElse`. */
export const blank = <T>(shape: Shape<T>): T => {
  const value = shape({});
  if (value === undefined) throw new Error('A field of the core has no value to begin with');
  return value;
};

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type Shapes = Record<string, Shape<unknown>>;
type Fields<S extends Shapes> = {[Name in keyof S]: Shaped<S[Name]>};
type Flat<T> = {[Key in keyof T]: T[Key]};
