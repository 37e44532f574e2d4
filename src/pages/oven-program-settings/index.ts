export {OvenProgramSettings} from './ui/oven-program-settings';
