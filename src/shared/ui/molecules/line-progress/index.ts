export {LineProgress, type LineProgressProps} from './line-progress';
