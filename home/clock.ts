/** The appliances' time, in ms. A test lets hours pass at once. */
export const createClock = () => {
  let ahead = 0;
  return {
    now: () => Date.now() + ahead,
    pass: (ms: number) => {
      ahead += ms;
    },
  };
};

export type Clock = ReturnType<typeof createClock>;
