export {AirCleaningStatus, type AirCleaningStatusProps} from './air-cleaning-status';
