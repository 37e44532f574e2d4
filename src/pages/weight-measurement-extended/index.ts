export {WeightMeasurementExtended, type WeightMeasurementExtendedProps} from './weight-measurement-extended';
