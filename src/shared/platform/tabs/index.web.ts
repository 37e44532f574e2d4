/*
 * Keeps the tabs of one browser in step: locks named after a task keep them from doing it at the
 * same time, a channel spreads a change of user, and storage events bring what another tab has
 * kept. Without locks a task just runs.
 */
import type {Tabs} from './types';

// Unit tests have no page, and no other tab.
const channel = globalThis.document && new BroadcastChannel('user');

export const tabs: Tabs = {
  // Browsers know locks only on secure pages.
  inTurn: (task, run) => globalThis.navigator?.locks?.request(task, run) ?? run(),
  claim: (task, act) => {
    let release = () => {};
    const isReleased = new Promise<void>(done => {
      release = done;
    });
    // A lock is held until the promise from its callback settles, so this one stays open until
    // `release`.
    const hold = () => {
      act();
      return isReleased;
    };
    const locks = globalThis.navigator?.locks;
    // `lock` is null when the task is taken, and `act` is then left out.
    if (locks) locks.request(task, {ifAvailable: true}, lock => lock && hold());
    else act();
    return release;
  },
  tellUserChanged: () => channel?.postMessage(null),
  followUser: () => channel?.addEventListener('message', () => location.reload()),
  followKept: (key, listener) =>
    globalThis.document &&
    addEventListener('storage', event => {
      // Clearing the whole storage names no key, and its `newValue` is null: for the listener, a
      // removal.
      const isCleared = event.key === null;
      if (isCleared || event.key === key) listener(event.newValue);
    }),
};
