export {LevelIndicator, type LevelIndicatorProps} from './level-indicator';
