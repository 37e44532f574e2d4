export {Spinner} from './spinner';
