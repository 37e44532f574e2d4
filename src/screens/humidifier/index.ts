export {HumidifierNavigatorConnector} from './humidifier-navigator';
