/** Something of an appliance that the phone can change. What was chosen shows until the last answer has come. */
export type Setting<Value> = {
  /** As the appliance has it. */
  known: Value;
  shown: Value;
  /** Choices that it has not answered yet. */
  unanswered: number;
};

export const createSetting = <Value>(known: Value): Setting<Value> => ({known, shown: known, unanswered: 0});

export const choose = <Value>(setting: Setting<Value>, shown: Value): Setting<Value> => ({
  ...setting,
  shown,
  unanswered: setting.unanswered + 1,
});

/** The appliance has answered a choice: with nothing new, it has refused it. */
export const settle = <Value>(setting: Setting<Value>, known = setting.known) =>
  learn({...setting, unanswered: setting.unanswered - 1}, known);

/** The appliance says what it has. */
export const learn = <Value>(setting: Setting<Value>, known: Value): Setting<Value> => ({
  ...setting,
  known,
  shown: setting.unanswered > 0 ? setting.shown : known,
});
