import type {Unit} from '@/entities/products';
import type {ScalesWeight} from '@/shared/lib/antropometric-utils';

export type KitchenScalesRoutes = {
  kitchenScalesHome: undefined;
  /** With a weight, the product that is picked has it; without one it is typed by hand. */
  searchProducts: {weight?: ScalesWeight; unit: Unit};
  /** The product is one that this search has found. */
  addProduct: {productId: string; queryString: string; unit: Unit};
  editProduct: {productUuid: string; unit: Unit};
  myProductsList: undefined;
  myProductsDetail: {productId: string};
  myProductsCreate: undefined;
};
