export {SwipeForDelete, type SwipeForDeleteProps} from './swipe-for-delete';
