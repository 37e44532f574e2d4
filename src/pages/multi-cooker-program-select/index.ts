export {createProgramList} from './create-program-list';
export {MultiCookerProgramSelect} from './ui/multi-cooker-program-select';
