export {VacuumCleaner} from './ui/vacuum-cleaner-page/vacuum-cleaner';
