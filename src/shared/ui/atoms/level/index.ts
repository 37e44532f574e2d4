export {Level} from './level';
