import {useEffect, useMemo, useRef} from 'react';
import {throttle} from '@/shared/lib/rate-limit';
import type {TuyaValues} from './reading';
import type {Orders, TuyaFamily} from './types';

type Given<Commands> = {
  [Name in keyof Commands]: Commands[Name] extends (...given: infer G) => unknown
    ? (...given: G) => Promise<void>
    : never;
};

/** An order for a key with a pause may have to wait; what still waits when the page goes is sent then. */
export const useCommands = <Key extends string, Commands extends Orders<Key>>(
  family: Pick<TuyaFamily<Key, object, Commands>, 'commands' | 'pauses'>,
  send: (values: TuyaValues<Key>) => Promise<void>,
) => {
  const latest = useRef(send);
  latest.current = send;
  const {commands, sendWaiting} = useMemo(() => {
    const sendNow = (values: TuyaValues<Key>) => latest.current(values);
    const limited = Object.entries<number>({...family.pauses}).map(
      ([key, pause]) => [key, throttle((values: TuyaValues<Key>) => void sendNow(values), pause)] as const,
    );
    const order = (values: TuyaValues<Key>) => {
      const [, sendInTurn = sendNow] = limited.find(([key]) => key in values) ?? [];
      return sendInTurn(values);
    };
    return {
      commands: Object.fromEntries<unknown>(
        Object.entries(family.commands).map(([name, command]) => [
          name,
          async (...given: unknown[]) => order(command(...given)),
        ]),
      ) as Given<Commands>,
      sendWaiting: () => {
        for (const [, {flush}] of limited) flush();
      },
    };
  }, [family]);
  useEffect(() => sendWaiting, [sendWaiting]);
  return commands;
};
