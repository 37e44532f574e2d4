import type {Link} from '@/entities/link';
import {splitTime} from '@/shared/lib/time';
import type {ProgramSettings} from './settle';

type Available = {availableTemperatureSetting: boolean; availableAutoHeating: boolean};

/** What a multicooker is told of a choice. The cloud takes only what can be set, and keeps nothing cool warm. */
export const toldSettings = (
  {product, temperature, cookingTime, isAutoHeatingEnabled}: ProgramSettings,
  {availableTemperatureSetting, availableAutoHeating}: Available,
  {carrier}: Link,
) => {
  const degrees = Number(temperature.value);
  const isViaCloud = carrier === 'cloud';
  const isTemperatureTold = !isViaCloud || availableTemperatureSetting;
  const isHeatingTold = !isViaCloud || (availableAutoHeating && isTemperatureTold && degrees >= 80);
  return {
    temperature: isTemperatureTold ? degrees : undefined,
    cookingTime: splitTime(Number(cookingTime.value)),
    isHeating: isHeatingTold ? isAutoHeatingEnabled : undefined,
    product: Number(product),
  };
};
