export {HumidifierLightScreen} from './humidifier-light-connector';
export {HumidifierNavigatorConnector} from './humidifier-navigator';
