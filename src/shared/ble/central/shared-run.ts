/** While a task of a key runs, a new call gets its promise. */
export const createSharedRun = <T>() => {
  const running = new Map<string, Promise<T>>();
  const share = (key: string, start: () => Promise<T>) => {
    const run = running.get(key) ?? start().finally(() => running.delete(key));
    running.set(key, run);
    return run;
  };
  return Object.assign(share, {running: (key: string) => running.get(key)});
};
