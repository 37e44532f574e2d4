export {DeviceCardTuyaAirPurifierConnector} from './device-card-tuya-air-purifier-connector';
export {DeviceCardTUYAConnector} from './device-card-tuya-connector';
export {DeviceCardTuyaHumidifierConnector} from './device-card-tuya-humidifier-connector';
