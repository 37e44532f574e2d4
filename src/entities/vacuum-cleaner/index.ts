export {useVacuumCleaner} from './vacuum-cleaner';
