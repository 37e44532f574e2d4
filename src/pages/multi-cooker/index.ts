export {MultiCooker} from './ui/multi-cooker-page/multi-cooker';
