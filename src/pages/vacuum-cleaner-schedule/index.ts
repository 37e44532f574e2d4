export {VacuumCleanerSchedule} from './vacuum-cleaner-schedule';
