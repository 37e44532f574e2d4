import {type Codes, useCodes} from '@/entities/appliance';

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
