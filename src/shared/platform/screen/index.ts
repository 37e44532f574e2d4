import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake';
import {hide, preventAutoHideAsync} from 'expo-splash-screen';
import type {Screen} from './types';

let holders = 0;

export const screen: Screen = {
  keepAwake: () => {
    holders += 1;
    const tag = `holder-${holders}`;
    activateKeepAwakeAsync(tag).catch(() => undefined); // a phone that refuses dims as usual
    return () => void deactivateKeepAwake(tag).catch(() => undefined);
  },
  keepSplash: () => void preventAutoHideAsync().catch(() => undefined), // it goes by itself, a little early
  hideSplash: hide,
  setTheme: () => undefined, // its dialogs follow the phone's own setting
};
