import {findSeries} from '@/entities/appliance';

/** The models' names. */
export const OvenSeriesEnum = {gwH810V: 'QAX-HTP641', gwH820V: 'GW-H820V'} as const;

export const getOvenSeries = (model?: string) => findSeries(OvenSeriesEnum, model);
