export {MultiBakerProgramSettings} from './ui/multi-baker-program-settings';
