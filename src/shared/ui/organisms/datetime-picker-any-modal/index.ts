export {DateTimeAnyModalPicker} from './datetime-picker-any-modal';
