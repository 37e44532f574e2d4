export {SwipableRow, type SwipableRowMethods} from './swipable-row';
