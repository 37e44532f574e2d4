/*
 * Ties the oven's optional functions to capability names and looks them up for a model.
 */
import {useCapabilities} from '@/entities/appliance';

const capabilities = {
  isOvenAutoLightAvailable: 'AUTOLIGHT',
  isOvenLightAvailable: 'OVEN_LIGHT',
  isOvenConvectionAvailable: 'CONVECTION',
} as const;

export const useOvenFunctions = ({model}: {model: string}) => useCapabilities(capabilities, model);
