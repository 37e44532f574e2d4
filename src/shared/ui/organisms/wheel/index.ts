export {Wheel} from './wheel';
