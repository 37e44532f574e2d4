type Options = {
  devId: string;
  productId: string;
  /** Its data points by name, with the values that it starts with. */
  state: Record<string, boolean | number | string>;
};

/** An appliance of the Tuya platform. Its data points are numbered in the order given. */
export const createTuyaAppliance = ({devId, productId, state}: Options) => {
  const codes = Object.keys(state);
  return {
    devId,
    productId,
    state,
    isOnline: true,
    schema: JSON.stringify(codes.map((code, index) => ({id: index + 1, code, property: {}}))),
    /** From data-point id to value. */
    read: () => Object.fromEntries(codes.map((code, index) => [index + 1, state[code]])),
    obey: (command: Record<string, boolean | number | string>) => {
      for (const [id, value] of Object.entries(command)) {
        const code = codes[Number(id) - 1];
        if (code) state[code] = value;
      }
    },
  };
};

export type TuyaAppliance = ReturnType<typeof createTuyaAppliance>;
