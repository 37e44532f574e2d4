import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {KitchenScalesRoutes} from './routes';

export const KitchenScalesNavigatorConnector = deviceStack<KitchenScalesRoutes>({
  kitchenScalesHome: {screen: ComingSoon, header: 'Кухонные весы'},
  searchProducts: {screen: ComingSoon, header: false},
  addProduct: {screen: ComingSoon, header: 'Новый продукт'},
  editProduct: {screen: ComingSoon, header: 'Редактировать'},
  myProductsList: {screen: ComingSoon, header: 'Мои продукты'},
  myProductsDetail: {screen: ComingSoon, header: 'Изменение'},
  myProductsCreate: {screen: ComingSoon, header: 'Новый продукт'},
});
