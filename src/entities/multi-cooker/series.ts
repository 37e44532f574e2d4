import {findSeries} from '@/entities/appliance';

export const MultiCookerSeriesEnum = {
  /** The multi-kitchen: it says nothing of its success, and tells of its sound by itself. */
  u610v: 'HVJ-U610V',
  p540v: 'QAX-PBN531',
  p550v: 'QAX-PBN532',
  p560v: 'QAX-PBN533',
  p570v: 'QAX-PBN534',
  p510v: 'HVN-P510V',
  /** What it cooks can't be changed any more. */
  p520v: 'HVN-P520V',
  p580v: 'QAX-PBN535',
  p530v: 'HVN-P530V',
  p590v: 'HVN-P590V',
} as const;

export type MultiCookerSeries = (typeof MultiCookerSeriesEnum)[keyof typeof MultiCookerSeriesEnum];

export const getMultiCookerSeries = (model?: string) =>
  findSeries<MultiCookerSeries>(MultiCookerSeriesEnum, model);

/** Their delay counts to the end of the program, not to its start. */
export const SPECIAL_MULTICOOKERS: (MultiCookerSeries | null)[] = [
  MultiCookerSeriesEnum.p530v,
  MultiCookerSeriesEnum.p580v,
  MultiCookerSeriesEnum.p520v,
];
