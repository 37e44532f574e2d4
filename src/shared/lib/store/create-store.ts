import {createEvent, createStore, type StoreWritable} from 'effector';
import {persist} from './persist';
import {endWithSession, sessionDomain} from './session';

type Options<T> = {
  /** Back to the initial value when the user signs out. */
  session?: boolean;
  /** The key under which the value outlives the app's run. Never for secrets. */
  persist?: string;
  /** Takes what was kept, as an older version or another hand may have left it; undefined refuses it. */
  read?: (kept: unknown) => T | undefined;
};

/** Every store of the app is made here. */
export const createAppStore = <T>(initial: T, options: Options<T> = {}): StoreWritable<T> => {
  const $store = options.session ? sessionDomain.createStore(initial) : createStore(initial);
  if (options.persist) persist($store, options.persist, options.read ?? (kept => readLike(initial, kept)));
  if (options.persist && options.session) endWithSession(options.persist);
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

// Anything of the same kind as the initial value; a record keeps its initial fields where the kept one lacks them.
function readLike<T>(initial: T, kept: unknown): T | undefined {
  if (kept === undefined || kept === null) return undefined;
  if (Array.isArray(initial)) return Array.isArray(kept) ? (kept as T) : undefined;
  if (typeof initial !== 'object' || initial === null) {
    return initial === null || typeof kept === typeof initial ? (kept as T) : undefined;
  }
  return typeof kept === 'object' && !Array.isArray(kept) ? {...initial, ...kept} : undefined;
}
