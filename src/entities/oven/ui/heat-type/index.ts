export {HeatType, type HeatTypeProps} from './heat-type';
