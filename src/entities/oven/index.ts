export {readOven} from './ask';
export {useOvenParameters} from './codes';
export {useOvenFunctions} from './functions';
export {
  cookingTimesFor,
  hintsFor,
  isInLastMinutes,
  needsBothHeaters,
  temperaturesFor,
} from './limits';
export {delayedStart} from './orders';
export {newOven} from './oven';
export {getProductIdByProgramId, type OvenPreset, type OvenProduct} from './presets';
export {type OvenCurrentProgram, type OvenProgramState, useOven} from './program';
export {reduceOven} from './reduce';
export {runOfOven} from './run';
export {mockOvenPresets} from './sample-presets';
export {getOvenSeries, OvenSeriesEnum} from './series';
export {createOvenSettings, KEEPS_WARM_FROM, reduceOvenSettings, workedMinutes} from './settings';
export {getLightStatus, type OvenStatus, statusHeaderMap} from './states';
export {HeatType, type HeatTypeProps} from './ui/heat-type';
