export {SelectBox, SelectBoxHumidifier} from './select-box';
