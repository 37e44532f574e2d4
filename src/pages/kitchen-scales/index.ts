export type {ScalesPageStatus} from './ui/bottom-bar/bottom-bar';
export {KitchenScalesPage, type KitchenScalesPageProps} from './ui/kitchen-scales-page/kitchen-scales-page';
