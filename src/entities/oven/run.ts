import {runByStatus} from '@/entities/cooking';
import type {OvenStatus} from './states';

/** When the food will be ready. */
export const runOfOven = runByStatus<OvenStatus>({
  NOT_AVAILABLE: 'other',
  READY: 'idle',
  DELAYED_START: 'delayed',
  HEAT_TO_TEMP: 'heatingUp',
  ON: 'running',
  HEATING: 'other',
});
