export {Arc, type ArcProps, arcPath} from './arc';
