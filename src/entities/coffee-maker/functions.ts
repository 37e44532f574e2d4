/*
 * Tells a coffee maker's series and its page's capabilities from the model name, through the
 * helpers that appliances share.
 */
import {findSeries, useCapabilities} from '@/entities/appliance';

export const CoffeeMakerSeriesEnum = {c710v: 'LZP-C710V', c720v: 'LZP-C720V'} as const;

/**
 * A longer name belongs to its series too: LZP-C720V-E counts as c720v.
 */
export const getCoffeeMakerSeries = (model?: string) => findSeries(CoffeeMakerSeriesEnum, model);

const capabilities = {
  isCoffeeMakerAromaAvailable: 'AROMA',
  isCoffeeMakerSoundNotificationsAvailable: 'SOUND',
  isCoffeeMakerLockingAvailable: 'BLOCK',
  isCoffeeMakerTimeSynchronizationAvailable: 'CURRENT_TIME',
} as const;

export const useCoffeeMakerFunctions = ({model}: {model: string}) => useCapabilities(capabilities, model);
