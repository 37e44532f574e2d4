export {FadeTransition, type FadeTransitionProps} from './fade-transition';
