export {ProgressItem} from './progress-item';
export {ProgressItemAirCleanerWithoutAnimation, ProgressItemWithoutAnimation} from './still-item';
