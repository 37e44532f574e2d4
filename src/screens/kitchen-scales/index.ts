export {KitchenScalesNavigatorConnector} from './kitchen-scales-navigator';
