export {AirCleaningStatus, type AirCleaningStatusProps} from './air-cleaning-status';
export {CircleIndicator, type CircleIndicatorProps} from './circle-indicator';
export {CookingStatus, type CookingStatusProps} from './cooking-status';
export {DoubleLotok, type DoubleLotokProps} from './double-lotok';
export {HumidityPicker, type HumidityPickerProps} from './humidity-picker';
export {type Direction, Joystick, type JoystickProps} from './joystick';
export {TemperaturePicker, type TemperaturePickerProps} from './temperature-picker';
