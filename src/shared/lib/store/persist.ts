import {createEvent, type StoreWritable, sample} from 'effector';
import {keyValue} from '@/shared/platform/key-value';
import {parseJson} from '../json';
import type {Shape} from '../shape';

/** Fills the store from the phone at once, then keeps each later change. What doesn't fit the shape counts as none. */
export const persist = <T>($store: StoreWritable<T>, key: string, shape: Shape<T>) => {
  const restored = createEvent<T>();
  sample({clock: restored, target: $store});

  const value = shape(parseJson(keyValue.get(key) ?? ''));
  if (value !== undefined) restored(value);

  $store.updates.watch(next => keyValue.set(key, JSON.stringify(next)));
};
