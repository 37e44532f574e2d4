import {findSeries, useCapabilities} from '@/entities/appliance';

/** The models' names. */
export const OvenSeriesEnum = {gwH810V: 'QAX-HTP641', gwH820V: 'GW-H820V'} as const;

export const getOvenSeries = (model?: string) => findSeries(OvenSeriesEnum, model);

const capabilities = {
  isOvenAutoLightAvailable: 'AUTOLIGHT',
  isOvenLightAvailable: 'OVEN_LIGHT',
  isOvenConvectionAvailable: 'CONVECTION',
} as const;

export const useOvenFunctions = ({model}: {model: string}) => useCapabilities(capabilities, model);
