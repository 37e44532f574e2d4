export {WeightHistory} from './ui/weight-history';
