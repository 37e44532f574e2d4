import {createEvent, type StoreWritable, sample} from 'effector';
import {keyValue} from '@/shared/platform/key-value';
import {parseJson} from '../json';

/** Fills the store from the phone at once, then keeps each later change. What `read` refuses counts as none. */
export const persist = <T>($store: StoreWritable<T>, key: string, read: (kept: unknown) => T | undefined) => {
  const restored = createEvent<T>();
  sample({clock: restored, target: $store});

  const value = read(parseJson(keyValue.get(key) ?? ''));
  if (value !== undefined) restored(value);

  $store.updates.watch(next => keyValue.set(key, JSON.stringify(next)));
};
