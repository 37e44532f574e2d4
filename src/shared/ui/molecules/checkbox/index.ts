export {Checkbox, CheckboxAll} from './checkbox';
