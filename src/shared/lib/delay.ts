export type Settled<T> = {status: 'fulfilled'; value: T} | {status: 'rejected'; reason: unknown};

/** Waits for all, whatever becomes of each. A value that is no promise counts as fulfilled. */
export const allSettled = <T extends readonly unknown[]>(values: readonly [...T]) =>
  Promise.all(values.map(value => settle(() => value))) as Promise<{[K in keyof T]: Settled<Awaited<T[K]>>}>;

/** Starts each job when the one before it has ended, well or badly. */
export const sequentialSettled = async <T>(jobs: readonly (() => Promise<T>)[]) => {
  const outcomes: Settled<T>[] = [];
  for (const job of jobs) outcomes.push(await settle(job));
  return outcomes;
};

/** A promise that is settled from outside. */
export const createEmptyPromise = <T = void>() => {
  let controls!: {resolve: (value: T | PromiseLike<T>) => void; reject: (reason?: unknown) => void};
  const promise = new Promise<T>((resolve, reject) => {
    controls = {resolve, reject};
  });
  return [promise, controls] as const;
};

export const isPromise = (value: unknown): value is Promise<unknown> => {
  const {then, catch: fail} = (value ?? {}) as Partial<Promise<unknown>>;
  return typeof then === 'function' && typeof fail === 'function';
};

export const delay = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));

async function settle<T>(job: () => T | Promise<T>): Promise<Settled<T>> {
  try {
    return {status: 'fulfilled', value: await job()};
  } catch (reason) {
    return {status: 'rejected', reason};
  }
}
