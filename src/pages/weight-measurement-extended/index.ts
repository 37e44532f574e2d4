export {WeightMeasurementExtended} from './weight-measurement-extended';
