export {OptionField, type OptionFieldProps} from './option-field';
