export {WeightProfileSuccess} from './ui/weight-profile-success';
