export {Item, ItemCategoryCooking} from './recipe-choice-card';
