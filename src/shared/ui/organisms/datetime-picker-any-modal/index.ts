export {DateTimeAnyModalPicker, type DateTimeAnyModalPickerProps} from './datetime-picker-any-modal';
