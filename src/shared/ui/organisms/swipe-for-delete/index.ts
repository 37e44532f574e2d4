export {SwipeForDelete} from './swipe-for-delete';
