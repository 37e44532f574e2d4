export {EmptyResult, type EmptyResultProps} from './ui/empty-result/empty-result';
export {fadeRows} from './ui/fade-rows';
export {ProductsList, type ProductsListProps} from './ui/products-list/products-list';
export {ProductsListSkeleton} from './ui/products-list-skeleton';
