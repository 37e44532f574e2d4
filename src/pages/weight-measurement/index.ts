export {WeightMeasurement} from './weight-measurement';
