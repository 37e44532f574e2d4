/*
 * Holds the oven's default codes for states and heater positions, and turns a heater code back
 * into its name. The hook yields the maps for a model, which callers pass on to the plain
 * functions.
 */
import {type Codes, nameOfCode, useCodes} from '@/entities/appliance';

const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {STANDBY: 0, WAIT_START: 1, DELAYED_START: 2, HEAT_TO_TEMP: 3, WORKING: 5, HEAT: 6},
};

/**
 * `meanings` ties the names with UP and DOWN to TOP and BOTTOM.
 */
const heaterPositions = {
  valueName: 'heaterPosition',
  prefix: 'HEATER_POSITION_',
  codes: {TOP: 0, BOTTOM: 1, BOTH: 2},
  meanings: {HEATER_POSITION_UP: 'TOP', HEATER_POSITION_DOWN: 'BOTTOM'} as const,
};

export const OVEN_STATE_DEFAULT = states.codes;
export const OVEN_HEATER_POSITION_DEFAULT = heaterPositions.codes;

export type OvenState = keyof typeof states.codes;
/** Which heater is on. */
export type OvenHeatType = keyof typeof heaterPositions.codes;

export type OvenCodes = {
  ovenStateMap: Codes<OvenState>;
  ovenHeaterPositionMap: Codes<OvenHeatType>;
};

/** The codes of one model: those above, unless the catalogue gives others. */
export const useOvenParameters = ({model}: {model: string}): OvenCodes => ({
  ovenStateMap: useCodes(states, model),
  ovenHeaterPositionMap: useCodes(heaterPositions, model),
});

/**
 * With the default codes 1 gives 'BOTTOM', while 7, which has no name, gives 'BOTH'.
 */
export const getHeatTypeByHeaterPosition = ({
  heaterPosition,
  ovenHeaterPositionMap,
}: {heaterPosition: number} & Pick<OvenCodes, 'ovenHeaterPositionMap'>): OvenHeatType =>
  nameOfCode(ovenHeaterPositionMap, heaterPosition) ?? 'BOTH';
