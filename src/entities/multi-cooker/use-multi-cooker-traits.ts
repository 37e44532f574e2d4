import type {Link} from '@/entities/link';
import {useMultiCookerParameters} from './codes';
import type {MultiCookerTraits} from './multi-cooker';
import {useMultiCooker} from './program';
import {getMultiCookerSeries} from './series';

/** What the catalogue and the phone know of a multicooker, and how the phone remembers its program. */
export const useMultiCookerTraits = (device: {id: string; model: string}, {carrier}: Link) => {
  const {presets, currentPreset, currentProgram, updateProgram} = useMultiCooker(device);
  const {multiCookerStateMap} = useMultiCookerParameters(device);
  const {model} = device;
  const series = getMultiCookerSeries(model);
  const traits: MultiCookerTraits = {
    ...{model, series, carrier, multiCookerStateMap},
    ...{presets, currentPreset, currentProgram},
  };
  return {traits, remember: updateProgram};
};
