/*
 * Tells which optional functions a kettle model has, by looking up a capability name for each.
 */
import {useCapabilities} from '@/entities/appliance';

const capabilities = {
  isKettleLightAvailable: 'LIGHT',
  isKettleLockingAvailable: 'BLOCK',
  isSoundNotificationsAvailable: 'SOUND',
  isKettleWaterHardnessAvailable: 'BOILING_TIME',
} as const;

export const useKettleFunctions = ({model}: {model: string}) => useCapabilities(capabilities, model);
