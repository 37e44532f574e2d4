export {SnackBarItem} from './snack-bar-item';
