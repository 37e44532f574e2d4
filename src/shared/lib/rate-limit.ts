import {useEffect, useMemo, useRef} from 'react';

type Limited<Args extends unknown[]> = {(...args: Args): void; cancel: () => void; flush: () => void};
type Limiter = <Args extends unknown[]>(run: (...args: Args) => void, wait: number) => Limited<Args>;

/** The first call runs at once; of those within the wait, the last runs at its end, or earlier by `flush`. */
export const throttle = <Args extends unknown[]>(run: (...args: Args) => void, wait: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last: Args | undefined;

  const start = (args: Args) => {
    timer = setTimeout(end, wait);
    run(...args);
  };
  const end = () => {
    const args = last;
    timer = last = undefined;
    if (args) start(args);
  };
  const limited = (...args: Args) => {
    if (timer) last = args;
    else start(args);
  };
  const cancel = () => {
    clearTimeout(timer);
    timer = last = undefined;
  };
  const flush = () => {
    const args = last;
    cancel();
    if (args) run(...args);
  };
  return Object.assign(limited, {cancel, flush});
};

/** The last call runs once nothing has been called for the wait. */
export const debounce: Limiter = (run, wait) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last: Parameters<typeof run> | undefined;

  const cancel = () => {
    clearTimeout(timer);
    last = undefined;
  };
  const flush = () => {
    const args = last;
    cancel();
    if (args) run(...args);
  };
  const limited = (...args: Parameters<typeof run>) => {
    cancel();
    last = args;
    timer = setTimeout(flush, wait);
  };
  return Object.assign(limited, {cancel, flush});
};

const makeHook =
  (limit: Limiter) =>
  <Args extends unknown[]>(
    callback: (...args: Args) => void,
    wait: number,
    atEnd: 'cancel' | 'flush' = 'cancel',
  ): ((...args: Args) => void) => {
    const latest = useRef(callback);
    latest.current = callback;
    const limited = useMemo(() => limit((...args: Args) => latest.current(...args), wait), [wait]);
    useEffect(() => limited[atEnd], [limited, atEnd]);
    return limited;
  };

/**
 * Both return the same function for as long as the wait stays. What is pending when the page goes never runs, or, with
 * "flush", runs then. The app itself only debounces.
 */
export const useThrottle = makeHook(throttle);
export const useDebounce = makeHook(debounce);
