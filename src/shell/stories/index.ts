export {Root} from './root';
