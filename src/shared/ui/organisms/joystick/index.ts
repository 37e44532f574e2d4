export {Joystick} from './joystick';
