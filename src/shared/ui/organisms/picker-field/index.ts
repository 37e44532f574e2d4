export {PickerField} from './picker-field';
