export {Category, type CategoryProps} from './ui/category';
