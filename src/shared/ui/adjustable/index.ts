export {adjustable} from './adjustable';
