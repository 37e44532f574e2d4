import {findSeries} from '@/entities/appliance';

/** The models' names. */
export const OvenSeriesEnum = {gwH810V: 'QAX-HTP641', gwH820V: 'GW-H820V'} as const;

/** For callers of their own: the app's ovens differ only by what the catalogue says of them. */
export const getOvenSeries = (model?: string) => findSeries(OvenSeriesEnum, model);
