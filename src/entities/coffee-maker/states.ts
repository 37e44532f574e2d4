import {statusOfState, useCodes} from '@/entities/appliance';

const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {IDLE: 0, WORK: 2, DELAYED_START: 5, ERROR: -1},
};

export const COFFEEMAKER_STATE_DEFAULT = states.codes;

export type CoffeeMakerState = keyof typeof states.codes;
export type CoffeeMakerStatus = 'NOT_AVAILABLE' | 'READY' | 'DELAYED_START' | 'ON';

/** The codes of one model: those above, unless the catalogue gives others. */
export const useCoffeeMakerParameters = ({model}: {model: string}) => ({
  coffeeMakerStateMap: useCodes(states, model),
});

/** What stands under the coffee maker's name. */
export const statusHeaderMap: Record<CoffeeMakerStatus, string> = {
  NOT_AVAILABLE: 'Недоступна',
  READY: 'Готова к работе',
  DELAYED_START: 'Работает',
  ON: 'Работает',
};

const stateStatusMap: Record<CoffeeMakerState, CoffeeMakerStatus> = {
  IDLE: 'READY',
  WORK: 'ON',
  DELAYED_START: 'DELAYED_START',
  ERROR: 'NOT_AVAILABLE',
};

/** A start that is still to come shows in every state that is known. */
export const getPageStatusByCoffeeMakerState = (
  state: CoffeeMakerState | undefined,
  isDelayedStart: boolean,
): CoffeeMakerStatus => (state && isDelayedStart ? 'DELAYED_START' : statusOfState(stateStatusMap, state));
