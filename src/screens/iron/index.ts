export {IronNavigatorConnector} from './iron-navigator';
