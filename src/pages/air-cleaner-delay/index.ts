export {AirCleanerDelayTimer} from './air-cleaner-delay';
