export {findProgram, type Program, programs} from './programs';
