export {type DateBounds, within} from './columns';
export {DateWheel, type DateWheelProps} from './date-wheel';
