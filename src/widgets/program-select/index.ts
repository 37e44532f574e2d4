export {ProgramIngredients, type ProgramIngredientsProps} from './program-ingredients';
export {ProgramSelect, type ProgramSelectProps} from './program-select';
