export {Arc, arcPath} from './arc';
