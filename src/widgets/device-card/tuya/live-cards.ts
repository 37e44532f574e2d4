import {lazyScreen} from '@/shared/ui/stack';
import {UnreadTuyaCard} from './live-tuya-card';

// Their families load with the first such card: the app starts without them.
export const DeviceCardTuyaAirPurifierConnector = lazyScreen(
  'DeviceCardTuyaAirPurifierConnector',
  () => import('./device-card-tuya-air-purifier-connector'),
  UnreadTuyaCard,
);
export const DeviceCardTuyaHumidifierConnector = lazyScreen(
  'DeviceCardTuyaHumidifierConnector',
  () => import('./device-card-tuya-humidifier-connector'),
  UnreadTuyaCard,
);
