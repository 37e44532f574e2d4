export type {ScalesPageStatus} from './ui/bottom-bar/bottom-bar';
export {KitchenScalesPage} from './ui/kitchen-scales-page/kitchen-scales-page';
