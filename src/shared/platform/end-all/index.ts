/** One end for several subscriptions. */
export const endAll =
  (...ends: (() => void)[]) =>
  () => {
    for (const end of ends) end();
  };
