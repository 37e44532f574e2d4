export {VacuumCleanerSettings, type VacuumCleanerSettingsProps} from './ui/vacuum-cleaner-settings';
