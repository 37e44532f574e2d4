export {useAirCleaner} from './use-air-cleaner';
