export {KitchenScalesEditProduct} from './ui/kitchen-scales-edit-product';
