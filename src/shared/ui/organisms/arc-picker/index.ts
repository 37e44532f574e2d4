export {ArcPicker, type ArcPickerProps} from './arc-picker';
