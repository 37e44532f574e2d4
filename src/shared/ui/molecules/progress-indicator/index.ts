export {ProgressIndicatorAirCleanerWithoutAnimation} from './air-cleaner';
export {ProgressIndicatorKettleWithoutAnimation} from './kettle';
export {ProgressIndicator, ProgressIndicatorWithoutAnimation} from './progress-indicator';
