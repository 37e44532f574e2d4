import type {Link} from '@/entities/link';
import {useMultiCookerParameters} from './codes';
import type {MultiCookerModel} from './multi-cooker';
import {useMultiCooker} from './program';
import {getMultiCookerSeries} from './series';

/** What the catalogue and the phone know of a multicooker, and how the phone remembers its program. */
export const useMultiCookerModel = (device: {id: string; model: string}, {carrier}: Link) => {
  const {presets, currentPreset, currentProgram, updateProgram} = useMultiCooker(device);
  const {multiCookerStateMap} = useMultiCookerParameters(device);
  const {model} = device;
  const series = getMultiCookerSeries(model);
  const cookerModel: MultiCookerModel = {
    ...{model, series, carrier, multiCookerStateMap},
    ...{presets, currentPreset, currentProgram},
  };
  return {cookerModel, remember: updateProgram};
};
