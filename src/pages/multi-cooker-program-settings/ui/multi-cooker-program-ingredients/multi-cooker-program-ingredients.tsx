export {ProgramIngredients as MultiCookerProgramIngredients} from '@/widgets/program-select';
