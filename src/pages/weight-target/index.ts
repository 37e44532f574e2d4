export {WeightTarget} from './ui/weight-target';
