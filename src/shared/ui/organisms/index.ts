// The app loads this at start. What only an appliance shows (dials, gauges, rings), and `SwipeForDelete`, whose row is heavy,
// is imported from its own folder.
export {BlockList} from './block-list';
export {DateField} from './date-field';
export {DateTimePicker} from './datetime-picker';
export {DateTimeAnyModalPicker} from './datetime-picker-any-modal';
export {type AttachedFile, FilesFormField, type FilesFormFieldProps} from './files-form-field';
export {OptionField} from './option-field';
export {Picker} from './picker';
export {PickerField} from './picker-field';
export {SelectBox, SelectBoxHumidifier} from './select-box';
export {RoomList, SelectList, type SelectListItem} from './select-list';
export {SnackBar} from './snack-bar';
export {SnackBarItem} from './snack-bar-item';
export {SubmitButton} from './submit-button';
