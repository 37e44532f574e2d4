export {MultiCookerNavigatorConnector} from './multi-cooker-navigator';
