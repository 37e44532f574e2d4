import {statusOfState} from '@/entities/appliance';
import {isAtWork} from '@/entities/cooking';
import type {OvenState} from './codes';

export type OvenStatus = 'NOT_AVAILABLE' | 'READY' | 'DELAYED_START' | 'HEAT_TO_TEMP' | 'ON' | 'HEATING';

/** What stands under the oven's name. */
export const statusHeaderMap: Record<OvenStatus, string> = {
  NOT_AVAILABLE: 'Выключено',
  READY: 'Готов к работе',
  DELAYED_START: 'Отложенный старт',
  HEAT_TO_TEMP: 'Готовит',
  ON: 'Готовит',
  HEATING: 'Подогревает',
};

const stateStatusMap: Record<OvenState, OvenStatus> = {
  STANDBY: 'READY',
  WAIT_START: 'READY',
  DELAYED_START: 'DELAYED_START',
  HEAT_TO_TEMP: 'HEAT_TO_TEMP',
  WORKING: 'ON',
  /** The food is ready, and kept warm. */
  HEAT: 'HEATING',
};

export const getPageStatusByOvenState = (state?: OvenState): OvenStatus =>
  statusOfState(stateStatusMap, state);

/** An oven that does nothing can't be lit. */
export const getLightStatus = (status: OvenStatus, isLight: boolean) => {
  if (!isAtWork({status})) return 'disabled';
  return isLight ? 'on' : 'off';
};
