import {useCallback, useRef} from 'react';

/** Does nothing: the default of callbacks. */
export const noop = () => undefined;

/**
 * Gives each item a handler that stays the same between redraws, so that its row need not be drawn again. The app's own
 * lists hand their rows the item instead.
 */
export const makeHandleResolver = <T>(
  items: readonly T[],
  keyOf: (item: T) => unknown,
  handle: (item: T) => void,
) => {
  const handlers = new Map(items.map(item => [keyOf(item), () => handle(item)]));
  return (item: T) => handlers.get(keyOf(item)) ?? (() => handle(item));
};

/** The same function for as long as the component is there, so that nothing below is drawn again because of it. */
export const useHandler = <Args extends unknown[], Result>(handle: (...args: Args) => Result) => {
  const latest = useRef(handle);
  latest.current = handle;
  return useCallback((...args: Args) => latest.current(...args), []);
};
