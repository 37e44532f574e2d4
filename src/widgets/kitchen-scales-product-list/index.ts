export {EmptyResult, type EmptyResultProps} from './ui/empty-result/empty-result';
export {ProductsList, type ProductsListProps} from './ui/products-list/products-list';
export {ProductsListSkeleton} from './ui/products-list-skeleton';
