export {AirCleanerResetFilter} from './air-cleaner-reset-filter';
