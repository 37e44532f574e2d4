export {WeightTargetButton} from './weight-target-button';
