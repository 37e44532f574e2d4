export {
  KitchenScalesSearchProducts,
  type KitchenScalesSearchProductsProps,
} from './ui/kitchen-scales-search-products';
