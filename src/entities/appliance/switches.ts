/**
 * Shows at once what a switch was flipped to, and tells the appliance. `isAhead` is for the next reading: it may not
 * know yet, and must not flip the switch back. The catalogue names the command after the value that it sets.
 */
export const flipSwitch = <State>(
  state: State,
  {name, isOn}: {name: keyof State & string; isOn: boolean},
) => ({
  state: {...state, [name]: isOn, isAhead: true},
  steps: [{send: `Set${name}`, values: {[name]: isOn}}],
});
