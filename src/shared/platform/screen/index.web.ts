import type {Screen} from './types';

export const screen: Screen = {
  keepAwake: () => {
    const lock = navigator.wakeLock?.request('screen').catch(() => undefined); // refused while the page is hidden
    return () => void lock?.then(held => held?.release());
  },
  keepSplash: () => undefined,
  hideSplash: () => undefined,
  setTheme: name => {
    document.documentElement.style.colorScheme = name;
  },
};
