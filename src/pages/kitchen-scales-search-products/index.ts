export {KitchenScalesSearchProducts} from './ui/kitchen-scales-search-products';
