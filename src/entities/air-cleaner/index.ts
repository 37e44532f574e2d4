export {useAirCleaner} from './air-cleaner';
export {type AirCleanerStatus, statusHeaderTextMap, statusTextMap} from './states';
