import {statusOfState} from '@/entities/appliance';
import type {KettleProgram, KettleState} from './codes';

export type KettleStatus = 'NOT_AVAILABLE' | 'READY' | 'ON' | 'NOT_BASE';

/** What stands under the kettle's name. */
export const statusHeaderMap: Record<KettleStatus, string> = {
  NOT_AVAILABLE: 'Недоступен',
  READY: 'Готов к работе',
  ON: 'Нагревает',
  NOT_BASE: 'Снят с подставки',
};

const stateStatusMap: Record<KettleState, KettleStatus> = {
  STANDBY: 'READY',
  FIRMWARE_UPDATE: 'NOT_AVAILABLE',
  PROGRAM_EXECUTING: 'ON',
  EMPTY: 'READY',
  NOT_BASE: 'NOT_BASE',
  PAIRING: 'NOT_AVAILABLE',
  USER_CONTROL: 'READY',
  ERROR: 'NOT_AVAILABLE',
};

/** A kettle that only gives light is ready to heat water. */
export const getPageStatusByKettleState = (state?: KettleState, program?: KettleProgram): KettleStatus =>
  program === 'LIGHT' ? 'READY' : statusOfState(stateStatusMap, state);

/** The states of a kettle that the cloud commands. For callers of their own: `read.ts` goes by their order. */
export const WI_FI_KETTLE_STATE = {IDLE: 0, BOIL: 1, HEAT: 2, BOIL_AND_HEAT: 3} as const;
