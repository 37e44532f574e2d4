import type {KeyValueStore} from './types';

type Texts = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** A store on top of one that may be full, or refused to the app: looking for it can fail already. */
export const forgiving = (find: () => Texts): KeyValueStore => ({
  get: key => attempt(() => find().getItem(key)) ?? null,
  set: (key, text) => attempt(() => find().setItem(key, text)),
  remove: key => attempt(() => find().removeItem(key)),
});

function attempt<T>(act: () => T) {
  try {
    return act();
  } catch {
    return undefined;
  }
}
