import {useUnit} from 'effector-react';
import {useColorScheme} from 'react-native';
import {blank, oneOf, orElse, record} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';

/** The modes by name, in the order in which they are offered. */
export const appearanceLabelMap = {light: 'Светлая', dark: 'Тёмная', auto: 'Системная'};

export type AppearanceMode = keyof typeof appearanceLabelMap;

export const appearanceModes = Object.keys(appearanceLabelMap) as AppearanceMode[];

export const DEFAULT_APPEARANCE: AppearanceMode = 'light';

const shape = record({mode: orElse(oneOf(appearanceModes), DEFAULT_APPEARANCE)});

const {$store, update} = createRecordStore(blank(shape), {persist: 'appearance', shape, shared: true});

export const onAppearanceUpdate = (mode: AppearanceMode) => update({mode});

/** What the user chose, and the appearance that is in force; "auto" follows the phone while the app runs. */
export const useAppearance = () => {
  const {mode} = useUnit($store);
  const phone = useColorScheme() === 'dark' ? 'dark' : 'light';
  return {userAppearance: mode, appAppearance: mode === 'auto' ? phone : mode};
};
