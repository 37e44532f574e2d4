export {SelectField, type SelectFieldProps} from './select-field';
export {Trigger} from './trigger';
