/** Does nothing: the default of callbacks. */
export const noop = () => undefined;

/** Gives each item a handler that stays the same between redraws, so that its row need not be drawn again. */
export const makeHandleResolver = <T>(
  items: readonly T[],
  keyOf: (item: T) => unknown,
  handle: (item: T) => void,
) => {
  const handlers = new Map(items.map(item => [keyOf(item), () => handle(item)]));
  return (item: T) => handlers.get(keyOf(item)) ?? (() => handle(item));
};
