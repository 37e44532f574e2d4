export {WeightMeasurementFailed} from './ui/weight-measurement-failed';
