export {DateTimePicker, type DateTimePickerProps} from './datetime-picker';
