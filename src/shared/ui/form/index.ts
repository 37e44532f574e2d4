export {filled} from './filled';
export {FormField, type FormFieldProps, type Rule} from './form-field';
export {type FieldRow, FormFields} from './form-fields';
export {PasswordField, type PasswordFieldProps} from './password-field';
