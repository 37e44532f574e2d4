export {useMultiCookerParameters} from './codes';
export {useMultiCookerFunctions} from './functions';
export {newMultiCooker} from './multi-cooker';
export {choiceSteps, delayedStartSteps, settingsSteps} from './orders';
export type {MultiCookerPreset, TimeRange} from './presets';
export {useMultiCooker} from './program';
export {
  canSave,
  newRadio,
  type RadioStation,
  readStations,
  reduceRadio,
  useRadio,
} from './radio';
export {reduceMultiCooker} from './reduce';
export {runOfMultiCooker} from './run';
export {mockMultiCookerPresets} from './sample-presets';
export {factsOf, type MultiCookerSeries} from './series';
export {
  chooseProduct,
  cookingTimesFor,
  createTimePickerItems,
  isTooCold,
  type ProgramSettings,
  settle,
  toldSettings,
} from './settings';
export {
  getMultiCookerStatusTextBySeries,
  type MultiCookerStatus,
  statusHeaderMap,
  WORKING_STATUSES,
} from './states';
export {useMultiCookerTraits} from './use-multi-cooker-traits';
