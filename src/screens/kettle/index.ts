export {KettleNavigatorConnector} from './kettle-navigator';
