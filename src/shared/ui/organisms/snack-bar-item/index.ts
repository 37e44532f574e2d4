export {SnackBarItem, type SnackBarItemProps} from './snack-bar-item';
