export {DeviceConnectionNavigatorConnector} from './device-connection-navigator';
