export {useOvenParameters} from './codes';
export {delayedStart} from './delayed-start';
export {getOvenSeries, OvenSeriesEnum, useOvenFunctions} from './functions';
export {
  cookingTimesFor,
  hintsFor,
  isInLastMinutes,
  needsBothHeaters,
  temperaturesFor,
} from './limits';
export {newOven} from './oven';
export {getProductIdByProgramId, type OvenPreset, type OvenProduct} from './presets';
export {readOven} from './read';
export {reduceOven, runOfOven} from './reduce';
export {mockOvenPresets} from './sample-presets';
export {createOvenSettings, KEEPS_WARM_FROM, reduceOvenSettings, workedMinutes} from './settings';
export {getLightStatus, type OvenStatus, statusHeaderMap} from './statuses';
export {HeatType, type HeatTypeProps} from './ui/heat-type';
export {type OvenCurrentProgram, type OvenProgramState, useOven} from './use-oven';
