import type {Screen} from './types';

export const screen: Screen = {
  keepAwake: () => {
    let lock: Promise<WakeLockSentinel | undefined> = Promise.resolve(undefined);
    // The browser takes it away from a page that is left, and refuses it until the page is seen again.
    const ask = () => {
      lock = lock
        .then(held => (held && !held.released ? held : navigator.wakeLock?.request('screen')))
        .catch(() => undefined);
    };
    ask();
    document.addEventListener('visibilitychange', ask);
    return () => {
      document.removeEventListener('visibilitychange', ask);
      lock.then(held => held?.release());
    };
  },
  keepSplash: () => undefined,
  hideSplash: () => undefined,
  setTheme: name => {
    document.documentElement.style.colorScheme = name;
  },
};
