export {ProgressItem, type ProgressItemProps} from './progress-item';
export {
  ProgressItemAirCleanerWithoutAnimation,
  ProgressItemWithoutAnimation,
  type StillItemProps,
} from './still-item';
