/*
 * Wraps each command of a family so that calling it works out its values and passes them on as an
 * order.
 */
import {useMemo, useRef} from 'react';
import type {TuyaValues} from './reading';
import type {Orders} from './types';

type Given<Commands> = {
  [Name in keyof Commands]: Commands[Name] extends (...given: infer G) => unknown
    ? (...given: G) => Promise<void>
    : never;
};

/** They stay the same for as long as the component is there. */
export const useCommands = <Key extends string, Commands extends Orders<Key>>(
  commands: Commands,
  order: (values: TuyaValues<Key>) => Promise<void>,
) => {
  // Read when a command is called, so one kept from an earlier render still orders with the latest
  // reading.
  const latest = useRef(order);
  latest.current = order;
  return useMemo(
    () =>
      Object.fromEntries<unknown>(
        Object.entries(commands).map(([name, command]) => [
          name,
          (...given: unknown[]) => latest.current(command(...given)),
        ]),
      ) as Given<Commands>,
    [commands],
  );
};
