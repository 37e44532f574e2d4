export {Dot, type DotProps} from './dot';
