import type {LocalDevice} from '@/entities/device';

export type CardKind = 'plain' | 'wifi' | 'tuya' | 'tuyaHumidifier' | 'tuyaAirPurifier';

const liveTuyaCards: Record<LocalDevice['type'], CardKind> = {
  COFFEE: 'plain',
  IRON: 'plain',
  KETTLE: 'plain',
  KITCHEN_SCALES: 'plain',
  MULTICOOKER: 'plain',
  MULTIKITCHEN: 'plain',
  MULTIBAKER: 'plain',
  OVEN: 'plain',
  ROBOT_WIPER: 'plain',
  SCALES: 'plain',
  VACUUM_CLEANER: 'plain',
  AIR_PURIFIER: 'tuyaAirPurifier',
  HUMIDIFIER: 'tuyaHumidifier',
  PET_SUPPLIES: 'tuya',
};

/** Whatever cannot be read from afar has the plain card. */
export const chooseCard = ({
  protocol,
  type,
  isShowStatus,
}: Pick<LocalDevice, 'protocol' | 'type' | 'isShowStatus'>): CardKind => {
  if (protocol === 'WIFI') return 'wifi';
  if (protocol !== 'TUYA') return 'plain';
  if (isShowStatus === false) return 'tuya';
  return (isShowStatus && liveTuyaCards[type]) || 'plain';
};
