export {Arc, type ArcProps} from './arc';
