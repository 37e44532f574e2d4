import {createEvent, type StoreWritable, sample} from 'effector';
import {keyValue} from '@/shared/platform/key-value';
import {tabs} from '@/shared/platform/tabs';
import {parseJson} from '../json';
import type {Shape} from '../shape';

/**
 * Fills the store from the phone at once, then keeps each later change. What doesn't fit the shape counts as none. A shared
 * store also takes over what another tab of the browser keeps; else each would overwrite what the other has added.
 */
export const persist = <T>($store: StoreWritable<T>, key: string, shape: Shape<T>, isShared: boolean) => {
  const restored = createEvent<T>();
  sample({clock: restored, target: $store});
  const restore = (text: string | null) => {
    const value = shape(parseJson(text ?? ''));
    if (value !== undefined) restored(value);
  };
  restore(keyValue.get(key));

  let isKept = false;
  $store.updates.watch(next => {
    if (!isKept) keyValue.set(key, JSON.stringify(next));
  });
  if (!isShared) return;
  tabs.followKept(key, text => {
    isKept = true; // tabs with two versions of the app would answer each other without end
    if (text === null) restored($store.defaultState);
    else restore(text);
    isKept = false;
  });
};
