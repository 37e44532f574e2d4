import {getPropBoolean} from '@/shared/lib/props';

/** What a page with switches keeps beside them. */
export type Flips = {
  /** Something was just changed: the next reading may not know of it yet. */
  isAhead: boolean;
  /** Flips that have not been answered: no reading knows of them. */
  unansweredFlips: number;
};

export const noFlips: Flips = {isAhead: false, unansweredFlips: 0};

/**
 * Shows at once what a switch was flipped to, and tells the appliance. `Flips` are for `readSwitches`. The catalogue
 * names the command after the value that it sets. What the cloud has told an appliance is worth reading again: `isReadAgain`.
 */
export const flipSwitch = <State extends Flips>(
  state: State,
  {name, isOn}: {name: keyof State & string; isOn: boolean},
  isReadAgain = false,
) => {
  const settle = (state: State) => ({state: {...state, unansweredFlips: state.unansweredFlips - 1}});
  return {
    state: {...state, [name]: isOn, isAhead: true, unansweredFlips: state.unansweredFlips + 1},
    steps: [{send: `Set${name}`, values: {[name]: isOn}}],
    done: (state: State) => ({...settle(state), isReadAgain}),
    failed: settle,
  };
};

/** What a reading says of the switches. Until it can know of a flip, it flips none back. */
export const readSwitches = <Name extends string>(
  state: Record<Name, boolean> & Flips,
  reading: object,
  names: readonly Name[],
) => {
  const isKept = state.isAhead || state.unansweredFlips > 0;
  const read = (name: Name) => (isKept ? state[name] : getPropBoolean(reading, name, state[name]));
  const switches = Object.fromEntries(names.map(name => [name, read(name)])) as Record<Name, boolean>;
  return {...switches, isAhead: false};
};
