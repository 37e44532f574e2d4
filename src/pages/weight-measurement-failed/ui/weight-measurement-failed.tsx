export {WeighingFailed as WeightMeasurementFailed} from '@/widgets/weighing-page';
