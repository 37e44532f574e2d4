import {useCapabilities} from '@/entities/appliance';
import {type KettleSeries, KettleSeriesEnum} from './series';

const capabilities = {
  isKettleLightAvailable: 'LIGHT',
  isKettleLockingAvailable: 'BLOCK',
  isKettleSoundNotificationsAvailable: 'SOUND',
  isKettleWaterHardnessAvailable: 'BOILING_TIME',
} as const;

/** The series that can boil the water first, and then keep it warm. */
const boilingFirst: (KettleSeries | null)[] = [KettleSeriesEnum.e420v, KettleSeriesEnum.jp605v];

export const useKettleFunctions = ({model, series}: {model: string; series: KettleSeries | null}) => ({
  ...useCapabilities(capabilities, model),
  isHeatingWithBoilingAvailable: boilingFirst.includes(series),
});
