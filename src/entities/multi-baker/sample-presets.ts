import type {MultiBakerPreset} from './presets';

/** What the stories bake. */
export const mockMultiBakerPresets: MultiBakerPreset[] = [
  {id: 0, name: 'Приготовление', hours: 0, minutes: 10, presetNameId: '0', isHidden: false},
  {
    ...{id: 1, name: 'Подогрев', hours: 0, minutes: 5, presetNameId: '1', isHidden: false},
    unavailableAutoHeating: true,
    unavailablePreHeat: true,
  },
];
