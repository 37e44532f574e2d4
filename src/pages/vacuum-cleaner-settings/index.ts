export {VacuumCleanerSettings} from './ui/vacuum-cleaner-settings';
