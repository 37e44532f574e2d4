/*
 * Translates the numbers that an iron reports into the statuses and directions of its page. The
 * family's codes below are the base, useIronParameters gets those of one model, and the two
 * functions at the end look a number up by name and fall back when the page has nothing for it.
 */
import {type Codes, nameOfCode, statusOfState, useCodes} from '@/entities/appliance';

/**
 * The family gives 1 no name, so it is shown as not available.
 */
const states = {
  valueName: 'state',
  prefix: 'STATE_',
  codes: {OFF: 0, ON: 2},
};

const positions = {
  valueName: 'position',
  prefix: 'POSITION_',
  codes: {RIGHT: 0, UP: 1, DOWN: 2, LEFT: 3},
};

export const IRON_STATE_DEFAULT = states.codes;
export const IRON_POSITION_DEFAULT = positions.codes;

type IronState = keyof typeof states.codes;
export type IronPageStatus = 'NOT_AVAILABLE' | IronState;
/** Where the soleplate points. */
export type IronDirection = keyof typeof positions.codes;

export type IronCodes = {ironStateMap: Codes<IronState>; ironDirectionMap: Codes<IronDirection>};

/** The codes of one model: those above, unless the catalogue gives others. */
export const useIronParameters = ({model}: {model: string}): IronCodes => ({
  ironStateMap: useCodes(states, model),
  ironDirectionMap: useCodes(positions, model),
});

/** What stands under the iron's name. */
export const statusHeaderMap: Record<IronPageStatus, string> = {
  NOT_AVAILABLE: 'Недоступен',
  ON: 'Включено',
  OFF: 'Выключено',
};

/**
 * Typed over every IronState, so a new code above does not compile until it has a status here.
 */
const stateStatusMap: Record<IronState, IronPageStatus> = {ON: 'ON', OFF: 'OFF'};

/**
 * Makes the reported number optional under the name Code, next to the map that it is looked up in.
 * Callers can thus pass on a value missing from the reply.
 */
type Reported<Code extends string, Map> = {[Name in Code]?: number} & Map;

export const getPageStatusByIronState = ({
  state,
  ironStateMap,
}: Reported<'state', Pick<IronCodes, 'ironStateMap'>>) =>
  statusOfState(stateStatusMap, nameOfCode(ironStateMap, state));

/**
 * With the family's codes 3 gives LEFT. A 4 gives UP, whether it has no name or one that only the
 * catalogue knows, so there is a picture for every result.
 */
export const getDirectionByIronPosition = ({
  position,
  ironDirectionMap,
}: Reported<'position', Pick<IronCodes, 'ironDirectionMap'>>): IronDirection => {
  const direction = nameOfCode(ironDirectionMap, position);
  // The catalogue may name directions that have no picture.
  return direction && Object.hasOwn(IRON_POSITION_DEFAULT, direction) ? direction : 'UP';
};
