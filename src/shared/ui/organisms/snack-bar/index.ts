export {SnackBar} from './snack-bar';
