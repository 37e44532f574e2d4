export {ColorPicker, type ColorPickerProps} from './color-picker';
export {ColorRow} from './color-row';
export {getMaxTempColorState} from './color-state';
