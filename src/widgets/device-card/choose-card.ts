import type {LocalDevice} from '@/entities/device';

export type CardKind = 'plain' | 'wifi' | 'tuya' | 'tuyaHumidifier' | 'tuyaAirPurifier';

const liveTuyaCards: Partial<Record<LocalDevice['type'], CardKind>> = {
  HUMIDIFIER: 'tuyaHumidifier',
  AIR_PURIFIER: 'tuyaAirPurifier',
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
