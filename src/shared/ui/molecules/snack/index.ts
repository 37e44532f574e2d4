export {Snack} from './snack';
