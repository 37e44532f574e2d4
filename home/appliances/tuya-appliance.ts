type Value = boolean | number | string;

/** The values of an appliance by code. */
export type TuyaState = Record<string, Value>;

type Options = {
  devId: string;
  productId: string;
  mac?: string;
  /** The network that it opens while it waits to be paired through it. */
  accessPoint?: string;
  /** Its data points, numbered in this order, with the values that it starts with. */
  state: TuyaState;
  /** The numbers of those that have one of their own, by code. */
  ids?: Record<string, number>;
  /** What each data point may be, by code. */
  properties?: Record<
    string,
    {type?: string; range?: string[]; unit?: string; min?: number; max?: number; step?: number}
  >;
  /** What else changes at once when these values have. */
  follow?: (changed: TuyaState, state: TuyaState) => TuyaState;
  /** What has changed by itself when a minute has passed. */
  everyMinute?: (state: TuyaState, now: Date) => TuyaState;
};

/** An appliance of the Tuya platform. It keeps its state, and says what has changed. */
export const createTuyaAppliance = ({
  devId,
  productId,
  mac = 'AA:BB:CC:00:10:01',
  accessPoint,
  state,
  ids = {},
  properties = {},
  follow = () => ({}),
  everyMinute = () => ({}),
}: Options) => {
  const codes = Object.keys(state);
  const idOf = (code: string) => ids[code] ?? codes.indexOf(code) + 1;
  const byId = (values: TuyaState) =>
    Object.fromEntries(Object.entries(values).map(([code, value]) => [idOf(code), value]));
  const change = (changes: TuyaState) => {
    Object.assign(state, changes);
    const followed = follow(changes, state);
    Object.assign(state, followed);
    return byId({...changes, ...followed});
  };
  return {
    devId,
    productId,
    mac,
    accessPoint,
    state,
    isOnline: true,
    schema: JSON.stringify(codes.map(code => ({id: idOf(code), code, property: properties[code] ?? {}}))),
    /** All values by data-point id. */
    read: () => byId(state),
    /** Takes values by code, and returns by id all that has changed with them. */
    change,
    obey: (command: Record<string, Value>) =>
      change(
        Object.fromEntries(
          Object.entries(command).flatMap(([id, value]) => {
            const code = codes.find(known => idOf(known) === Number(id));
            return code ? [[code, value]] : [];
          }),
        ),
      ),
    passMinute: (now: Date) => change(everyMinute(state, now)),
  };
};

export type TuyaAppliance = ReturnType<typeof createTuyaAppliance>;
