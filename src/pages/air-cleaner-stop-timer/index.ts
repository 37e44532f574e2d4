export {AirCleanerStopTimer} from './air-cleaner-stop-timer';
