export {TemperaturePicker, type TemperaturePickerProps} from './temperature-picker';
