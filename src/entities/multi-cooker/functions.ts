/*
 * Tells which extra functions a model has, by looking up one capability name for each flag.
 */
import {useCapabilities} from '@/entities/appliance';

const capabilities = {
  isMultiCookerLockingAvailable: 'BLOCK',
  isMultiCookerRadioAvailable: 'RADIO',
  isMultiCookerSoundNotificationsAvailable: 'SOUND',
} as const;

export const useMultiCookerFunctions = ({model}: {model: string}) => useCapabilities(capabilities, model);
