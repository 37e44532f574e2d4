import {createEvent, createStore, type StoreWritable} from 'effector';
import type {Shape} from '../shape';
import {persist, type Shared} from './persist';
import {endWithSession, sessionDomain} from './session';

type Options<T> = {
  /** Back to the initial value when the user signs out. */
  session?: boolean;
} & (Kept<T> | {persist?: undefined});

type Kept<T> = {
  /** The key under which the value outlives the app's run. Never for secrets. */
  persist: string;
  /** An older version, or another hand, may have kept something else. What doesn't fit counts as nothing kept. */
  shape: Shape<T>;
  /**
   * For what people set or add to: the browser's tabs have it together. Everything else (what somebody looks for or is about
   * to cook, what the cloud tells each tab) every tab has for itself, and the next one begins with what was kept last.
   */
  shared?: Shared<T>;
};

/**
 * Every store of the app is made here. One that is kept says what it keeps; its type and its beginning come with that:
 *
 *     const search = record({searchText: orElse(text, '')});
 *     const $search = createAppStore(blank(search), {persist: 'search', shape: search});
 */
export const createAppStore = <T>(initial: T, options: Options<T> = {}): StoreWritable<T> => {
  const $store = options.session ? sessionDomain.createStore(initial) : createStore(initial);
  if (options.persist !== undefined) {
    persist($store, options.persist, options.shape, options.shared);
    if (options.session) endWithSession(options.persist);
  }
  return $store;
};

/** A store of named fields. `update` replaces the fields it names (null empties one) and keeps the others. */
export const createRecordStore = <T extends object>(initial: T, options?: Options<T>) => {
  const update = createEvent<Partial<T>>();
  const reset = createEvent();
  const $store = createAppStore(initial, options)
    .on(update, (state, fields) => ({...state, ...fields}))
    .reset(reset);
  return {$store, update, reset};
};
