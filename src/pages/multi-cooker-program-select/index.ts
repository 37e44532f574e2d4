export {MultiCookerProgramSelect} from './ui/multi-cooker-program-select';
