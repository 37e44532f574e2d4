/*
 * Lists the kettle series by their model codes and finds the one a model name belongs to.
 */
import {findSeries} from '@/entities/appliance';

/**
 * Over Bluetooth, `kettleKindOf` singles out only `e420v`; the others share the usual rules.
 */
export const KettleSeriesEnum = {
  a350v: 'QAX-TWE415',
  a360v: 'QAX-TWE416',
  a360v2: 'QAX-TWE417',
  a310v: 'VT-A310V',
  a320v: 'VT-A320V',
  a330v: 'VT-A330V',
  a340v: 'VT-A340V',
  a370v: 'VT-A370V',
  e410v: 'VT-E410V',
  e430v: 'VT-E430V',
  e440v: 'VT-E440V',
  e450v: 'VT-E450V',
  e420v: 'VT-E420V',
  jp605v: 'JP605V',
} as const;

type KettleSeries = (typeof KettleSeriesEnum)[keyof typeof KettleSeriesEnum];

export const getKettleSeries = (model?: string) => findSeries<KettleSeries>(KettleSeriesEnum, model);
