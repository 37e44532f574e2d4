export {DeviceCardTUYAConnector} from './device-card-tuya-connector';
export {DeviceCardTuyaAirPurifierConnector, DeviceCardTuyaHumidifierConnector} from './live-cards';
