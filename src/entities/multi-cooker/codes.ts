/*
 * Describes the multicooker's work and radio states with their default codes, and looks up the
 * codes that hold for one model. The types of the state names come from the same tables, so a code
 * added there widens the type as well.
 */
import {type Codes, useCodes} from '@/entities/appliance';

const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {
    STANDBY: 0,
    WAIT_START: 1,
    DELAYED_START: 2,
    HEAT_TO_BOIL: 3,
    WAIT_PRODUCT: 4,
    EXECUTE: 5,
    HEAT: 6,
    ERROR: 7,
    WAIT_CONFORMATION_CONTINUE: 8,
    STOP_AFTER_POWER_LOSS: 9,
    OFF: 10,
  },
};

/**
 * A catalogue entry named RADIO_AUTOSEARCH stands for SEARCH, which the prefix alone would not
 * give.
 */
const radioStates = {
  valueName: 'radioState',
  prefix: 'RADIO_',
  codes: {OFF: 0, ON: 1, SEARCH: 2},
  meanings: {RADIO_AUTOSEARCH: 'SEARCH'} as const,
};

export const MULTICOOKER_STATE_DEFAULT = states.codes;
export const MULTICOOKER_RADIO_STATE_DEFAULT = radioStates.codes;

export type MultiCookerState = keyof typeof states.codes;
export type MultiCookerRadioState = keyof typeof radioStates.codes;

/** The codes of one model: those above, unless the catalogue gives others. */
export const useMultiCookerParameters = ({
  model,
}: {
  model: string;
}): {
  multiCookerStateMap: Codes<MultiCookerState>;
  multiCookerRadioStateMap: Codes<MultiCookerRadioState>;
} => ({
  multiCookerStateMap: useCodes(states, model),
  multiCookerRadioStateMap: useCodes(radioStates, model),
});
