export {AnimatedDot, type AnimatedDotProps} from './animated-dot';
