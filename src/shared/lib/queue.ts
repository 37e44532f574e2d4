/** Runs tasks one after the other, in the order in which they came. One that fails holds up none behind it. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(task: () => Promise<T>): Promise<T> => {
    const own = last.then(task);
    last = own.catch(() => undefined);
    return own;
  };
};
