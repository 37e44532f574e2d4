export {EmptyResult} from './ui/empty-result/empty-result';
export {ProductsList} from './ui/products-list/products-list';
export {ProductsListSkeleton} from './ui/products-list-skeleton';
