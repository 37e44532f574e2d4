import {findSeries} from '@/entities/appliance';

export const MultiCookerSeriesEnum = {
  /** The multi-kitchen. */
  u610v: 'HVJ-U610V',
  p540v: 'QAX-PBN531',
  p550v: 'QAX-PBN532',
  p560v: 'QAX-PBN533',
  p570v: 'QAX-PBN534',
  p510v: 'HVN-P510V',
  p520v: 'HVN-P520V',
  p580v: 'QAX-PBN535',
  p530v: 'HVN-P530V',
  p590v: 'HVN-P590V',
} as const;

export type MultiCookerSeries = (typeof MultiCookerSeriesEnum)[keyof typeof MultiCookerSeriesEnum];

export const getMultiCookerSeries = (model?: string) =>
  findSeries<MultiCookerSeries>(MultiCookerSeriesEnum, model);

type SeriesFacts = {
  /** Does what it is told, and does not say so. */
  isSilent: boolean;
  /** Tells of its sound only when it is asked for that. */
  hidesSound: boolean;
  /** Is told a delay up to the end of the program, not to its start. */
  takesDelayToEnd: boolean;
  /** Counts a delay down to the end of the program. */
  countsDelayToEnd: boolean;
  /** The model of exactly this name counts the program down beside the time that was set. */
  countsBeside: boolean;
  /** What it cooks can't be changed any more. */
  isFixedAtWork: boolean;
};

const usual: SeriesFacts = {
  isSilent: false,
  hidesSound: false,
  takesDelayToEnd: false,
  countsDelayToEnd: false,
  countsBeside: false,
  isFixedAtWork: false,
};

const toTheEnd = {...usual, takesDelayToEnd: true, countsDelayToEnd: true};

const facts: Record<MultiCookerSeries, SeriesFacts> = {
  'HVJ-U610V': {...usual, isSilent: true, hidesSound: true, takesDelayToEnd: true},
  'QAX-PBN531': usual,
  'QAX-PBN532': usual,
  'QAX-PBN533': usual,
  'QAX-PBN534': usual,
  'HVN-P510V': {...usual, countsBeside: true},
  'HVN-P520V': {...toTheEnd, countsBeside: true, isFixedAtWork: true},
  'QAX-PBN535': toTheEnd,
  'HVN-P530V': toTheEnd,
  'HVN-P590V': usual,
};

/** What differs between the series in their rules. */
export const factsOf = (series: MultiCookerSeries | null) => (series ? facts[series] : usual);
