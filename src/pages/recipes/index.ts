export {Recipes} from './ui/recipes';
