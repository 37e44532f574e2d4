import {createEvent, type StoreWritable, sample} from 'effector';
import {keyValue} from '@/shared/platform/key-value';
import {tabs} from '@/shared/platform/tabs';
import {parseJson} from '../json';
import type {Shape} from '../shape';

/** True takes over all that another tab keeps, which would else be overwritten; a function joins it with the tab's own. */
export type Shared<T> = true | ((theirs: T, own: T) => T);

/** Fills the store from the phone at once, then keeps each later change. What doesn't fit the shape counts as none. */
export const persist = <T>($store: StoreWritable<T>, key: string, shape: Shape<T>, shared?: Shared<T>) => {
  const restored = createEvent<T>();
  sample({clock: restored, target: $store});
  const read = (text: string | null) => shape(parseJson(text ?? ''));
  const kept = read(keyValue.get(key));
  if (kept !== undefined) restored(kept);

  let isKept = false;
  $store.updates.watch(next => {
    if (!isKept) keyValue.set(key, JSON.stringify(next));
  });
  if (!shared) return;
  tabs.followKept(key, text => {
    const theirs = text === null ? $store.defaultState : read(text);
    if (theirs === undefined) return;
    isKept = true; // tabs with two versions of the app would answer each other without end
    restored(shared === true ? theirs : shared(theirs, $store.getState()));
    isKept = false;
  });
};
