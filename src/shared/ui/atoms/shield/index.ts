export {Shield} from './shield';
