export {AirCleaner, type AirCleanerProps} from './ui/air-cleaner-page/air-cleaner';
