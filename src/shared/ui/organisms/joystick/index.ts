export {type Direction, Joystick} from './joystick';
