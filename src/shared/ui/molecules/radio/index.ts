export {Radio} from './radio';
