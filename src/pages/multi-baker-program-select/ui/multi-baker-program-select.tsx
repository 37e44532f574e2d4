export {ProgramSelect as MultiBakerProgramSelect} from '@/widgets/program-select';
