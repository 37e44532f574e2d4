export {AnimatedDot} from './animated-dot';
