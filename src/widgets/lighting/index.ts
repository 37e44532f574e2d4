export {Lighting} from './lighting';
