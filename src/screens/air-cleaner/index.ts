export {AirCleanerNavigatorConnector} from './air-cleaner-navigator';
export {AirCleanerResetFilterScreen} from './filter';
export {AirCleanerDelayScreen, AirCleanerStopTimerScreen} from './timers';
