export {CircleIndicator} from './circle-indicator';
