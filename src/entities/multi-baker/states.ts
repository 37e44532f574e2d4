import {type Codes, statusOfState, useCodes} from '@/entities/appliance';

const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {STANDBY: 0, WAIT_START: 1, DELAYED_START: 2, HEAT_TO_TEMP: 3, WORKING: 4, HEAT: 5, AUTOHEAT: 6},
};

export const MULTIBAKER_STATE_DEFAULT = states.codes;

export type MultiBakerState = keyof typeof states.codes;
export type MultiBakerCodes = {multiBakerStateMap: Codes<MultiBakerState>};

/** The codes of one model: those above, unless the catalogue gives others. */
export const useMultiBakerParameters = ({model}: {model: string}): MultiBakerCodes => ({
  multiBakerStateMap: useCodes(states, model),
});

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
