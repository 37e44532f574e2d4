import {getPropString} from '@/shared/lib/props';

export type PetSuppliesStatus = 'NOT_AVAILABLE' | 'ON_BATTERY' | 'ON_NETWORK';

const sources: Record<string, PetSuppliesStatus> = {
  ac_power_off: 'ON_BATTERY',
  ac_power_on: 'ON_NETWORK',
  battery_power: 'ON_BATTERY',
  strong_power: 'ON_NETWORK',
};

/** What the appliance runs on; an appliance that doesn't say it counts as not available. */
export const statusByPower = (source: unknown) =>
  getPropString(sources, String(source), 'NOT_AVAILABLE') as PetSuppliesStatus;
