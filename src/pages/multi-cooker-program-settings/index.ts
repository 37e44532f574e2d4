export {MultiCookerProgramSettings} from './ui/multi-cooker-program-settings';
