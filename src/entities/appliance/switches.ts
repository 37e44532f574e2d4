import {getPropBoolean} from '@/shared/lib/props';

/**
 * Shows at once what a switch was flipped to, and tells the appliance. `isAhead` is for `readSwitches`. The catalogue
 * names the command after the value that it sets.
 */
export const flipSwitch = <State>(
  state: State,
  {name, isOn}: {name: keyof State & string; isOn: boolean},
) => ({
  state: {...state, [name]: isOn, isAhead: true},
  steps: [{send: `Set${name}`, values: {[name]: isOn}}],
});

/** What a reading says of the switches. The first after a flip may not know of it yet, and flips none back. */
export const readSwitches = <Name extends string>(
  state: Record<Name, boolean> & {isAhead: boolean},
  reading: object,
  names: readonly Name[],
) => {
  const read = (name: Name) => (state.isAhead ? state[name] : getPropBoolean(reading, name, state[name]));
  const switches = Object.fromEntries(names.map(name => [name, read(name)])) as Record<Name, boolean>;
  return {...switches, isAhead: false};
};
