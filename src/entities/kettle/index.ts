export {KETTLE_CODES_DEFAULT, type KettleCodes, useKettleParameters} from './codes';
export {$deviceState, updateDeviceState} from './device-state';
export {useKettleFunctions} from './functions';
export {createKettle} from './kettle';
export {kettlePageValues} from './page-values';
export {reduceKettle, STOP_LIGHT} from './reduce';
export {KettleSeriesEnum} from './series';
export {type KettleStatus, statusHeaderMap, WI_FI_KETTLE_STATE} from './states';
export {useKettleTraits} from './use-kettle-traits';
