export {type AirCleanerStatus, statusHeaderTextMap} from './states';
