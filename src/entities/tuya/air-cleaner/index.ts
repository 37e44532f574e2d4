export {useAirCleaner} from './air-cleaner';
