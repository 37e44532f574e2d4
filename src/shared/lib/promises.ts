/** How each of them ended, in the given order. Never fails itself. */
export const allSettled = <T>(values: readonly T[]) => Promise.allSettled(values);

/** The same for jobs that start only when the one before has ended, well or not. For callers of their own. */
export const sequentialSettled = async <T>(jobs: readonly (() => Promise<T>)[]) => {
  const results: PromiseSettledResult<T>[] = [];
  for (const job of jobs) results.push(...(await Promise.allSettled([job()])));
  return results;
};

/** Waits until it has ended, but no longer than this. */
export const endOrTimeout = async (job: Promise<unknown>, milliseconds: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<void>(done => {
    timer = setTimeout(done, milliseconds);
  });
  await Promise.race([job, timeout]).finally(() => clearTimeout(timer));
};

type Controls<T> = {resolve: (value: T) => void; reject: (reason?: unknown) => void};

/** A promise that is settled from outside. For callers of their own. */
export const createEmptyPromise = <T = void>(): [promise: Promise<T>, controls: Controls<T>] => {
  let controls = {} as Controls<T>;
  const promise = new Promise<T>((resolve, reject) => {
    controls = {resolve, reject};
  });
  return [promise, controls];
};

export const isPromise = (value: unknown): value is Promise<unknown> => {
  const {then, catch: handle} = (value ?? {}) as Partial<Promise<unknown>>;
  return typeof then === 'function' && typeof handle === 'function';
};
