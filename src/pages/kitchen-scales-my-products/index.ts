export {MyProductsFailed} from './ui/my-products-failed';
export {MyProductsList} from './ui/my-products-list';
export {MyProductsPage} from './ui/my-products-page/my-products-page';
