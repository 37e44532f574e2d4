export {SingleColorPicker, type SingleColorPickerProps} from './single-color-picker';
