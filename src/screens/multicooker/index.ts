export {MultiCookerNavigatorConnector} from './multicooker-navigator';
