export {SwipableRow, type SwipableRowMethods, type SwipableRowProps} from './swipable-row';
