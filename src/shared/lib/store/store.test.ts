// The unit tests' key-value store is this page's memory.
import {keyValue} from '@/shared/platform/key-value';
import {tabs} from '@/shared/platform/tabs';
import {number, orElse, record, text} from '../shape';
import {createAppStore, createRecordStore, resetSessionDomainStores} from '.';

const shape = record({name: orElse(text, 'none')});

test('signing out resets the stores of the session, and those alone, on the phone too', () => {
  const session = createRecordStore({name: 'none'}, {session: true, persist: 'of-session', shape});
  const app = createRecordStore({name: 'none'}, {persist: 'of-app', shape});
  session.update({name: 'Anna'});
  app.update({name: 'Anna'});

  // Only stores made in sessionDomain listen to this event. The app's store comes from plain
  // createStore, so nothing resets it.
  resetSessionDomainStores();

  expect(session.$store.getState()).toEqual({name: 'none'});
  // The reset passes through persist's watcher like any other change, so the initial value is
  // written. The key is in inUse, so it isn't removed, which would give null here.
  expect(keyValue.get('of-session')).toBe('{"name":"none"}');
  expect(app.$store.getState()).toEqual({name: 'Anna'});
});

test('what a store kept goes with the session, also when nobody has used the store since the app started', () => {
  const startApp = (): typeof import('.') => {
    // A fresh module registry gives each start an empty inUse set and no stores, while the mock
    // below hands both starts the same keyValue, so what the first one kept is there for the
    // second.
    jest.resetModules();
    jest.doMock('@/shared/platform/key-value', () => ({keyValue}));
    return require('.');
  };
  const {createRecordStore: create} = startApp();
  create({name: 'none'}, {session: true, persist: 'unused', shape}).update({name: 'Anna'});
  create({name: 'none'}, {persist: 'of-app', shape}).update({name: 'Anna'});

  // No store is made in this second start. The key is found only because the first start listed it
  // under 'sessionKeys'; 'of-app' was never listed, so it stays.
  startApp().resetSessionDomainStores();

  expect([keyValue.get('unused'), keyValue.get('of-app')]).toEqual([null, '{"name":"Anna"}']);
});

test.each<[string, string | null, object]>([
  ['what it keeps', '{"name":"Boris","age":5}', {name: 'Boris'}],
  ['nothing that does not fit', '[5]', {name: 'Anna'}],
  ['that it has removed it', null, {name: 'none'}],
])('a store takes over from another tab %s, and answers nothing', (_what, text, state) => {
  const follow = jest.spyOn(tabs, 'followKept');
  // The spy must be in place before this line: persist hands its listener to followKept while the
  // store is being made.
  const {$store, update} = createRecordStore({name: 'none'}, {persist: 'of-tabs', shape, shared: true});
  // Earlier cases leave "Vera" under this key. This gives each case the same beginning.
  update({name: 'Anna'});
  // Spied on only now, so that the store's own write of "Anna" isn't counted.
  const keep = jest.spyOn(keyValue, 'set');
  // Plays the other tab by calling the listener directly. Null leads to the default state; "[5]"
  // doesn't fit the shape and leaves "Anna" alone.
  follow.mock.lastCall?.[1](text);
  expect($store.getState()).toEqual(state);
  expect(keep).not.toHaveBeenCalled();
  // Writing is held back only while the other tab's value is taken over, so the next change of its
  // own is kept again.
  update({name: 'Vera'});
  expect(keep).toHaveBeenLastCalledWith('of-tabs', '{"name":"Vera"}');
  jest.restoreAllMocks();
});

test('an update keeps the fields that it does not name, and null empties one', () => {
  const {$store, update, reset} = createRecordStore<{a: number | null; b: number}>({a: 1, b: 2});
  update({a: null});
  expect($store.getState()).toEqual({a: null, b: 2});
  reset();
  expect($store.getState()).toEqual({a: 1, b: 2});
});

test.each([
  ['a kept record, beside fields that came later', '{"a":5}', {a: 5, b: 2}],
  ['a field of another kind', '{"a":5,"b":{}}', {a: 5, b: 2}],
  ['text that does not parse', '{"a":', {a: 1, b: 2}],
  ['a list where a record belongs', '[5]', {a: 1, b: 2}],
  ['null', 'null', {a: 1, b: 2}],
])('at start a store takes %s', (_what, kept, state) => {
  const pair = record({a: orElse(number, 1), b: orElse(number, 2)});
  // Has to come before the store is made, since persist reads the key once, at creation.
  keyValue.set('kept', kept);
  expect(createAppStore({a: 1, b: 2}, {persist: 'kept', shape: pair}).getState()).toEqual(state);
});
