export {ProgramIngredients as OvenProgramIngredients} from '@/widgets/program-select';
