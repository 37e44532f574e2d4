export {MyProductsDetailPage} from './ui/my-products-detail-page/my-products-detail-page';
export type {ProductValues} from './ui/product-edit-form/product-edit-form';
