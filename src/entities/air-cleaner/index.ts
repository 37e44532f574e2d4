export {type AirCleanerStatus, statusHeaderTextMap, statusTextMap} from './states';
