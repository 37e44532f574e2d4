import type {Tabs} from './types';

// Unit tests have no page, and no other tab.
const channel = globalThis.document && new BroadcastChannel('user');

const SAME_MOMENT_MS = 2000;

export const tabs: Tabs = {
  // Browsers know locks only on secure pages.
  inTurn: (task, run) => globalThis.navigator?.locks?.request(task, run) ?? run(),
  once: (task, act) => {
    const locks = globalThis.navigator?.locks;
    if (!locks) return act();
    locks.request(task, {ifAvailable: true}, async lock => {
      if (!lock) return;
      act();
      await new Promise(done => setTimeout(done, SAME_MOMENT_MS));
    });
  },
  tellUserChanged: () => channel?.postMessage(null),
  followUser: () => channel?.addEventListener('message', () => location.reload()),
  followKept: (key, listener) =>
    globalThis.document &&
    addEventListener('storage', event => {
      const isCleared = event.key === null;
      if (isCleared || event.key === key) listener(event.newValue);
    }),
};
