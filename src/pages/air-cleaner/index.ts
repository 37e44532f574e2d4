export {AirCleaner} from './ui/air-cleaner-page/air-cleaner';
