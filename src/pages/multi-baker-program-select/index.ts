export {MultiBakerProgramSelect} from './ui/multi-baker-program-select';
