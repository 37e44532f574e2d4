export {VacuumCleanerNavigatorConnector} from './vacuum-cleaner-navigator';
