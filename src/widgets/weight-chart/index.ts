export {WeightChart} from './weight-chart';
