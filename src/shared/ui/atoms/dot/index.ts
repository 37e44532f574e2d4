export {Dot} from './dot';
