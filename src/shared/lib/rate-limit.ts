import {useEffect, useMemo, useRef} from 'react';

type Limited<Args extends unknown[]> = {(...args: Args): void; cancel: () => void};
type Limiter = <Args extends unknown[]>(run: (...args: Args) => void, wait: number) => Limited<Args>;

/** The first call runs at once; of those within the wait, the last runs at its end. */
export const throttle: Limiter = (run, wait) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last: Parameters<typeof run> | undefined;

  const start = (args: Parameters<typeof run>) => {
    timer = setTimeout(end, wait);
    run(...args);
  };
  const end = () => {
    const args = last;
    timer = last = undefined;
    if (args) start(args);
  };
  const limited = (...args: Parameters<typeof run>) => {
    if (timer) last = args;
    else start(args);
  };
  const cancel = () => {
    clearTimeout(timer);
    timer = last = undefined;
  };
  return Object.assign(limited, {cancel});
};

/** The last call runs once nothing has been called for the wait. */
const debounce: Limiter = (run, wait) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const limited = (...args: Parameters<typeof run>) => {
    cancel();
    timer = setTimeout(() => run(...args), wait);
  };
  return Object.assign(limited, {cancel});
};

const makeHook =
  (limit: Limiter) =>
  <Args extends unknown[]>(callback: (...args: Args) => void, wait: number): ((...args: Args) => void) => {
    const latest = useRef(callback);
    latest.current = callback;
    const limited = useMemo(() => limit((...args: Args) => latest.current(...args), wait), [wait]);
    useEffect(() => limited.cancel, [limited]);
    return limited;
  };

/** Both return the same function for as long as the wait stays; what is pending when the page goes never runs. */
export const useThrottle = makeHook(throttle);
export const useDebounce = makeHook(debounce);
