export {SelectField, type SelectFieldProps, spoken} from './select-field';
export {Trigger} from './trigger';
