export {FormField, type FormFieldProps, type Rule} from './form-field';
export {PasswordField, type PasswordFieldProps} from './password-field';
