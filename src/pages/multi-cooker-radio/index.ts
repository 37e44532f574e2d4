export {MultiCookerRadio, type MultiCookerRadioProps} from './ui/multi-cooker-radio-page/multi-cooker-radio';
