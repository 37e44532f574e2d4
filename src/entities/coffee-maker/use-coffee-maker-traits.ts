import {useDevicesPresets} from '@/entities/catalogue';
import type {CoffeeMakerTraits} from './coffee-maker';
import {useCoffeeMakerParameters} from './states';

/** What the catalogue says of a model, as far as the rules need it. */
export const useCoffeeMakerTraits = (model: string): CoffeeMakerTraits => {
  const {presets} = useDevicesPresets({hardwareDeviceName: model});
  const own = presets?.find(({options}) => options?.includes('HIDDEN'));
  return {...useCoffeeMakerParameters({model}), programId: own?.presetNameId ?? ''};
};
