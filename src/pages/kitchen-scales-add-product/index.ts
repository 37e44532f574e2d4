export {KitchenScalesAddProductPage} from './ui/kitchen-scales-add-product';
