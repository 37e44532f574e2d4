export {RecipeNavigatorConnector} from './recipe-navigator';
