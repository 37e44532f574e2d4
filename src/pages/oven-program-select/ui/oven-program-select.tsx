export {ProgramSelect as OvenProgramSelect} from '@/widgets/program-select';
