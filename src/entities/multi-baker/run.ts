import {runByStatus} from '@/entities/cooking';
import type {MultiBakerStatus} from './states';

/** When it will have baked. */
export const runOfMultiBaker = runByStatus<MultiBakerStatus>({
  NOT_AVAILABLE: 'other',
  READY: 'idle',
  DELAYED_START: 'delayed',
  HEAT_TO_TEMP: 'heatingUp',
  ON: 'other',
  HEATING: 'running',
  AUTOHEAT: 'other',
});
