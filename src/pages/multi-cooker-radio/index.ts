export {MultiCookerRadio} from './ui/multi-cooker-radio-page/multi-cooker-radio';
