export {ApplianceSkeleton} from './appliance-skeleton';
