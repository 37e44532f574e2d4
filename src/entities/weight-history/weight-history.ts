import {createEvent} from 'effector';
import {useStoreMap, useUnit} from 'effector-react';
import type {WeightHistoryEntry} from '@/shared/api';
import {id, moment, number, record, recordOf, type Shaped} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

/** Grams. */
const weightHistoryItem = record({id, weight: number, date: moment});

export type WeightHistoryItem = Shaped<typeof weightHistoryItem>;

export const setWeightHistory = createEvent<WeightHistoryEntry[]>();

/** The user's weighings by their ids, as far as the cloud has listed them. */
export const $weightHistory = createAppStore<Record<string, WeightHistoryItem>>(
  {},
  {session: true, persist: 'weightHistory', shape: recordOf(weightHistoryItem)},
).on(setWeightHistory, (history, listed) =>
  Object.fromEntries(listed.map(entry => [entry.id, toItem(entry, history[entry.id])])),
);

/** One that has not changed stays the same object, and its row is not drawn again. */
const toItem = ({id, weight, date}: WeightHistoryEntry, before?: WeightHistoryItem): WeightHistoryItem => {
  const item = {id, weight, date: new Date(date)};
  return before?.weight === weight && before.date.getTime() === item.date.getTime() ? before : item;
};

/** The latest weighing first, in whatever order the cloud lists them. */
export const $weightHistoryList = $weightHistory.map(history =>
  Object.values(history).sort((one, other) => other.date.getTime() - one.date.getTime()),
);

export const useWeightHistoryList = () => useUnit($weightHistoryList);

/** Null when there is no such weighing, or no longer. */
export const useWeightHistoryItem = (wanted: string) =>
  useStoreMap({
    store: $weightHistoryList,
    keys: [wanted],
    fn: (list, [key]) => list.find(one => one.id === key) ?? null,
  });
