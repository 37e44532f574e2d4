export {WiperNavigatorConnector} from './wiper-navigator';
