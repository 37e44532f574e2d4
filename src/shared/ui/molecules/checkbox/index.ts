export {Checkbox, CheckboxAll, type CheckboxProps} from './checkbox';
