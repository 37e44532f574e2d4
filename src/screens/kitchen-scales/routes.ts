export type KitchenScalesRoutes = {
  kitchenScalesHome: undefined;
  searchProducts: undefined;
  addProduct: {productId: string};
  editProduct: {productUuid: string};
  myProductsList: undefined;
  myProductsDetail: {productId: string};
  myProductsCreate: undefined;
};
