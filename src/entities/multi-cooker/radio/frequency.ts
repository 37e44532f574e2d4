import type {Reply} from '@/shared/ble';
import {getPropNumber} from '@/shared/lib/props';

/** A frequency as a person reads it, in MHz: "104.8". Undefined when the answer has none. */
export const frequencyOf = (reply: Partial<Reply>) => {
  const whole = getPropNumber(reply, 'radioFrequencyInteger');
  const decimal = getPropNumber(reply, 'radioFrequencyDecimal');
  return whole === undefined || decimal === undefined ? undefined : `${whole}.${decimal}`;
};

/** The two numbers in which the appliance keeps it. */
export const splitRadioFrequency = (frequency: string) => {
  const [radioFrequencyInteger = 0, radioFrequencyDecimal = 0] = frequency.split('.').map(Number);
  return {radioFrequencyInteger, radioFrequencyDecimal};
};
