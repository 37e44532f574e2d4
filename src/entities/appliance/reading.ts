import {getPropNumber} from '@/shared/lib/props';
import type {Outcome} from './outcome';

/** The gateway has answered, and the appliance has not. */
export const saysNothing = (reply: object) => Object.keys(reply).length === 0;

/**
 * For the event 'read': what a reading that tells something makes of the page. No answer leaves the page as it was, an
 * empty one makes the appliance unavailable.
 */
export const followReading = <
  State extends {status: unknown; isLoading: boolean},
  Reading extends object,
  Memory,
>(
  state: State,
  reading: Reading | null,
  take: (reading: Reading) => Outcome<State, Memory>,
): Outcome<State, Memory> => {
  if (!reading) return {state};
  return saysNothing(reading)
    ? {state: {...state, status: 'NOT_AVAILABLE', isLoading: false}}
    : take(reading);
};

/** The numbers that a reading tells by the same names; what it lacks is as before. */
export const readNumbers = <Name extends string>(
  state: Record<Name, number>,
  reading: object,
  names: readonly Name[],
) =>
  Object.fromEntries(names.map(name => [name, getPropNumber(reading, name, state[name])])) as Record<
    Name,
    number
  >;
