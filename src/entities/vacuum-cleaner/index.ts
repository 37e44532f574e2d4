export {useVacuumCleaner, type VacuumCleanerStatus} from './vacuum-cleaner';
