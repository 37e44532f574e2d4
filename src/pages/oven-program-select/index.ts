export {OvenProgramSelect} from './ui/oven-program-select';
