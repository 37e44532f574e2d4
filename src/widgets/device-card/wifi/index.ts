export {DeviceCardWIFIConnector} from './device-card-wifi-connector';
