export {MyProductsFailed} from './ui/my-products-failed';
export {MyProductsList, type MyProductsListProps} from './ui/my-products-list';
export {MyProductsPage, type MyProductsPageProps} from './ui/my-products-page/my-products-page';
