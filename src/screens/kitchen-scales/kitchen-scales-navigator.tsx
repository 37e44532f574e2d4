/*
 * Declares the stack of the kitchen scales: weighing, searching, adding and editing, and the
 * person's own products. Only the home screen goes through deviceScreen; the others are given as
 * they are, and those that need a deviceId take it from their props. The search has no header from
 * the stack, and its page gets an onBack instead.
 */
import {deviceStack} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {AddProduct} from './add-product';
import {EditProduct} from './edit-product';
import {KitchenScalesConnector} from './kitchen-scales-connector';
import {MyProductsCreate, MyProductsDetails} from './my-products-detail';
import {MyProductsList} from './my-products-list';
import type {KitchenScalesRoutes} from './routes';
import {SearchProducts} from './search-products';

export const KitchenScalesNavigatorConnector = deviceStack<KitchenScalesRoutes>({
  kitchenScalesHome: {screen: deviceScreen(KitchenScalesConnector), header: 'Кухонные весы'},
  searchProducts: {screen: SearchProducts, header: false},
  addProduct: {screen: AddProduct, header: 'Новый продукт'},
  editProduct: {screen: EditProduct, header: 'Редактировать'},
  myProductsList: {screen: MyProductsList, header: 'Мои продукты'},
  myProductsDetail: {screen: MyProductsDetails, header: 'Изменение'},
  myProductsCreate: {screen: MyProductsCreate, header: 'Новый продукт'},
});
