/*
 * Runs the store on storage that fails in three ways: no operation may throw, and `get` gives what
 * can still be read, or else null.
 */
import {forgiving} from './forgiving';

const refuse = () => {
  throw new Error('QuotaExceededError');
};

test.each([
  ['full', () => ({getItem: () => 'kept', setItem: refuse, removeItem: refuse}), 'kept'],
  ['unreadable', () => ({getItem: refuse, setItem: refuse, removeItem: refuse}), null],
  ['refused as a whole', refuse, null],
])('storage that is %s ends nothing', (_what, find, found) => {
  const store = forgiving(find);
  store.set('key', 'new');
  store.remove('key');
  expect(store.get('key')).toBe(found);
});
