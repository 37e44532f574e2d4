import {listOrNone, number, record, type Shape} from '@/shared/lib/shape';

export type Page = {
  /** How many entries had to be left out. The next page begins behind them, too. */
  leftOut: number;
  /** How many entries all pages hold, if the cloud tells. */
  total?: number;
};

/** A page of a long list, under the name that the cloud gives the list. */
export const pageOf =
  <Name extends string, T>(name: Name, entry: Shape<T>): Shape<Page & Record<Name, T[]>> =>
  value => {
    const page = record({[name]: listOrNone(anything)}, {total: number})(value);
    if (!page) return undefined;
    const sent = page[name] as unknown[];
    const entries = sent.map(entry).filter(one => one !== undefined);
    return {...page, [name]: entries, leftOut: sent.length - entries.length} as Page & Record<Name, T[]>;
  };

const anything: Shape<unknown> = value => value;
