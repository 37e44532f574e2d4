export {$deviceState, updateDeviceState} from './device-state';
export {type KettleStatus, statusHeaderMap, WI_FI_KETTLE_STATE} from './states';
