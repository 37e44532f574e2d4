export {LevelIndicator} from './level-indicator';
