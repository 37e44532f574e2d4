export {ProgramCard} from './program-card';
