export {WeightMeasurement, type WeightMeasurementProps} from './weight-measurement';
