export {OvenNavigatorConnector} from './oven-navigator';
