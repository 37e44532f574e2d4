export {VacuumCleaner, type VacuumCleanerProps} from './ui/vacuum-cleaner-page/vacuum-cleaner';
