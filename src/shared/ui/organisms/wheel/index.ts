export {Wheel, type WheelProps} from './wheel';
