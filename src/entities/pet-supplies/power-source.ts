import {getPropString} from '@/shared/lib/props';

export type PetSuppliesStatus = 'NOT_AVAILABLE' | 'ON_BATTERY' | 'ON_NETWORK';

/** What the appliance runs on, by its own words for it; an appliance that says no such word counts as not available. */
export const statusByPower = (sources: Record<string, PetSuppliesStatus>) => (source: unknown) =>
  getPropString(sources, String(source), 'NOT_AVAILABLE') as PetSuppliesStatus;
