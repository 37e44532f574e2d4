export {Category} from './ui/category';
