/*
 * Picks the kind of card from a device's protocol, type and status flag. The order of the checks
 * matters: Wi-Fi wins whatever the flag says.
 */
import type {LocalDevice} from '@/entities/device';
import type {TuyaCategory} from '@/entities/device-family';

export type CardKind = 'plain' | 'wifi' | 'tuya' | 'tuyaHumidifier' | 'tuyaAirPurifier';

const tuyaCards: Record<TuyaCategory, CardKind> & Partial<Record<LocalDevice['type'], CardKind>> = {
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
  // Only an explicit false lands here; an undefined flag falls through to 'plain'.
  if (isShowStatus === false) return 'tuya';
  return (isShowStatus && tuyaCards[type]) || 'plain';
};
