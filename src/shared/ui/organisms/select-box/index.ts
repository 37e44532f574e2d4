export {SelectBox, SelectBoxHumidifier, type SelectBoxProps} from './select-box';
