// Sign-in loads this at start. `PickerField`, for values that are chosen, needs the calendar's words: it is among the
// organisms.
export {emailInput} from './email-input';
export {filled} from './filled';
export {FormField, type FormFieldProps} from './form-field';
export {type FieldRow, FormFields} from './form-fields';
export {newPasswordInput} from './new-password-input';
export {PasswordField, type PasswordFieldProps} from './password-field';
export {useChangeForm} from './use-change-form';
export {type FormValueProps, type Rule, useFormValue} from './use-form-value';
