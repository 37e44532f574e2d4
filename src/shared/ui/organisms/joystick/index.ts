export {type Direction, Joystick, type JoystickProps} from './joystick';
