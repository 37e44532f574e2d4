export {AirCleanerNavigatorConnector} from './air-cleaner-navigator';
