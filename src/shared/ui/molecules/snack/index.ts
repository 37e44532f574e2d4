export {Snack, type SnackProps} from './snack';
