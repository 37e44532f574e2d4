export {ProgressIndicatorAirCleanerWithoutAnimation} from './air-cleaner';
export type {BarRowProps} from './bar-row';
export {ProgressIndicatorKettleWithoutAnimation} from './kettle';
export {ProgressIndicator, ProgressIndicatorWithoutAnimation} from './progress-indicator';
