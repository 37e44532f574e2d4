export {CircleIndicator, type CircleIndicatorProps} from './circle-indicator';
