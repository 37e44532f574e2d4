export {within} from './columns';
export {DateWheel, type DateWheelProps} from './date-wheel';
