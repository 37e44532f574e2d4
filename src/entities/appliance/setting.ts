import type {Step} from './step';

/** Something of an appliance that the phone can change. What was chosen shows until the last answer has come. */
export type Setting<Value> = {
  /** As the appliance has it. */
  known: Value;
  shown: Value;
  /** Choices that it has not answered yet. */
  unanswered: number;
};

export const createSetting = <Value>(known: Value): Setting<Value> => ({known, shown: known, unanswered: 0});

/**
 * Shows a choice, sends it, and takes it back if the appliance does not accept it. Of two choices in haste both are kept,
 * if each changes what the other leaves.
 */
export const changeSetting = <Name extends string, Value extends object, State>(
  state: State & Record<Name, Setting<Value>>,
  name: Name,
  change: Partial<Value>,
  steps: Step[],
) => {
  type Page = typeof state;
  const {shown, unanswered} = state[name];
  const chosen = {known: state[name].known, shown: {...shown, ...change}, unanswered: unanswered + 1};
  const settle = (page: Page, accepted: Partial<Value>) => {
    const {known, unanswered, ...setting} = page[name];
    const settled = {...setting, known, unanswered: unanswered - 1};
    return {state: {...page, [name]: learn(settled, {...known, ...accepted})}};
  };
  return {
    state: {...state, [name]: chosen},
    steps,
    done: (page: Page) => settle(page, change),
    failed: (page: Page) => settle(page, {}),
  };
};

/** The appliance says what it has. */
export const learn = <Value>(setting: Setting<Value>, known: Value): Setting<Value> => ({
  ...setting,
  known,
  shown: setting.unanswered > 0 ? setting.shown : known,
});
