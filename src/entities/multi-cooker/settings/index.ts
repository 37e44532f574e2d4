export {chooseProduct, cookingTimesFor, isTooCold, type ProgramSettings, settle} from './settle';
export {createTimePickerItems} from './time-picker-items';
export {toldSettings} from './told-settings';
