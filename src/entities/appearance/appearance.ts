import {useUnit} from 'effector-react';
import {useColorScheme} from 'react-native';
import {createRecordStore} from '@/shared/lib/store';

const modes = ['light', 'dark', 'auto'] as const;

export type AppearanceMode = (typeof modes)[number];

const initial: {mode: AppearanceMode} = {mode: 'light'};

const {$store, update} = createRecordStore(initial, {
  persist: 'appearance',
  read: kept => {
    const mode = modes.find(known => known === (kept as {mode?: unknown} | undefined)?.mode);
    return mode && {mode};
  },
});

export const onAppearanceUpdate = (mode: AppearanceMode) => update({mode});

/** What the user chose, and the appearance that is in force; "auto" follows the phone while the app runs. */
export const useAppearance = () => {
  const {mode} = useUnit($store);
  const phone = useColorScheme() === 'dark' ? 'dark' : 'light';
  return {userAppearance: mode, appAppearance: mode === 'auto' ? phone : mode};
};
