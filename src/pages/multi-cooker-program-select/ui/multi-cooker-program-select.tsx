export {ProgramSelect as MultiCookerProgramSelect} from '@/widgets/program-select';
