export {ControlPageSkeleton} from './control-page-skeleton';
