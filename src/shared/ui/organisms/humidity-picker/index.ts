export {HumidityPicker, type HumidityPickerProps} from './humidity-picker';
