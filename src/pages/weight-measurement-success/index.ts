export {WeightMeasurementSuccess} from './ui/weight-measurement-success';
