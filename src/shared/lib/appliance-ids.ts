import {createEvent, type StoreWritable} from 'effector';
import {useStoreMap} from 'effector-react';
import {recordOf, text} from './shape';
import {createAppStore} from './store';

/** The new id by the old one. */
export type ChangedIds = Record<string, string>;

/**
 * The phone makes up an id for an appliance that it has just registered. When the cloud lists it under another one, all
 * that goes by the old id goes on under the new: open pages, what is kept, planned notices.
 */
export const idsChanged = createEvent<ChangedIds>();

const $changedIds = createAppStore<ChangedIds>(
  {},
  {session: true, persist: 'changedIds', shape: recordOf(text)},
).on(idsChanged, (known, ids) => ({
  ...Object.fromEntries(Object.entries(known).map(([old, id]) => [old, idAfter(ids, id)])),
  ...ids,
}));

/** The id as it is after the change. */
export const idAfter = (ids: ChangedIds, id: string) => (Object.hasOwn(ids, id) && ids[id]) || id;

/** By whatever id somebody knows the appliance. */
export const presentId = (id: string) => idAfter($changedIds.getState(), id);

export const usePresentId = (id = '') =>
  useStoreMap({store: $changedIds, keys: [id], fn: (ids, [known]) => idAfter(ids, known)});

/** For a store of what the phone keeps of each appliance, by its id. It may begin only after an id has changed. */
export const followIds = <ByAppliance extends object>($store: StoreWritable<ByAppliance>) => {
  const begun = createEvent<ChangedIds>();
  $store.on([idsChanged, begun], (kept, ids) =>
    Object.keys(kept).some(id => Object.hasOwn(ids, id))
      ? (Object.fromEntries(Object.entries(kept).map(([id, one]) => [idAfter(ids, id), one])) as ByAppliance)
      : kept,
  );
  begun($changedIds.getState());
};
