import {statusOfState} from '@/entities/appliance';
import type {MultiBakerState} from './codes';

export type MultiBakerStatus =
  'NOT_AVAILABLE' | 'READY' | 'DELAYED_START' | 'HEAT_TO_TEMP' | 'ON' | 'HEATING' | 'AUTOHEAT';

/** What stands under the multi-baker's name. */
export const statusHeaderMap: Record<MultiBakerStatus, string> = {
  NOT_AVAILABLE: 'Выключено',
  READY: 'Готов к работе',
  DELAYED_START: 'Отложенный старт',
  HEAT_TO_TEMP: 'Разогрев',
  ON: 'Ожидание',
  HEATING: 'Готовит',
  AUTOHEAT: 'Автоподогрев',
};

const stateStatusMap: Record<MultiBakerState, MultiBakerStatus> = {
  STANDBY: 'READY',
  WAIT_START: 'READY',
  DELAYED_START: 'DELAYED_START',
  HEAT_TO_TEMP: 'HEAT_TO_TEMP',
  /** The plates are hot, and wait for the dough. */
  WORKING: 'ON',
  HEAT: 'HEATING',
  /** What is baked is kept warm. */
  AUTOHEAT: 'AUTOHEAT',
};

export const getPageStatusByMultiBakerState = (state?: MultiBakerState): MultiBakerStatus =>
  statusOfState(stateStatusMap, state);
