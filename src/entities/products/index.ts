export {
  addProduct,
  deleteProduct,
  resetProductsForDevice,
  type ScalesProduct,
  updateProduct,
  useProduct,
  useProducts,
} from './products-store';
export {type ProductsTotal, useProductsTotal} from './products-total';
export {
  joinPages,
  useDeleteProductsMy,
  useGetProductFromCache,
  useGetProducts,
  useGetProductsMy,
  usePostProductsMy,
  usePutProductsMy,
} from './requests';
export {formatScalesWeight, type Unit} from './units';
