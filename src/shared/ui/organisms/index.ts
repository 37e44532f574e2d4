// The app loads this at start. What only an appliance shows (dials, gauges, rings), and `SwipeForDelete`, whose row is heavy,
// is imported from its own folder.
export {BlockList, type BlockListProps} from './block-list';
export {DateField, type DateFieldProps} from './date-field';
export {DateTimePicker, type DateTimePickerProps} from './datetime-picker';
export {DateTimeAnyModalPicker, type DateTimeAnyModalPickerProps} from './datetime-picker-any-modal';
export {type AttachedFile, FilesFormField, type FilesFormFieldProps} from './files-form-field';
export {OptionField, type OptionFieldProps} from './option-field';
export {Picker, type PickerProps} from './picker';
export {PickerField, type PickerFieldProps} from './picker-field';
export {SelectBox, SelectBoxHumidifier, type SelectBoxProps} from './select-box';
export {SelectField, type SelectFieldProps} from './select-field';
export {
  RoomList,
  type RoomListProps,
  SelectList,
  type SelectListItem,
  type SelectListProps,
} from './select-list';
export {SnackBar} from './snack-bar';
export {SnackBarItem, type SnackBarItemProps} from './snack-bar-item';
export {SubmitButton, type SubmitButtonProps} from './submit-button';
