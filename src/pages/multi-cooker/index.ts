export {MultiCooker, type MultiCookerProps} from './ui/multi-cooker-page/multi-cooker';
