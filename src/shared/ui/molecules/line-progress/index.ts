export {LineProgress} from './line-progress';
