import {useDevicesPresets} from '@/entities/catalogue';
import type {CoffeeMakerModel} from './coffee-maker';
import {useCoffeeMakerParameters} from './states';

/** What the catalogue says of a model, as far as the rules need it. */
export const useCoffeeMakerModel = (model: string): CoffeeMakerModel => {
  const {presets} = useDevicesPresets({hardwareDeviceName: model});
  const own = presets?.find(({options}) => options?.includes('HIDDEN'));
  return {...useCoffeeMakerParameters({model}), programId: own?.presetNameId ?? ''};
};
