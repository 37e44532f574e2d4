import {plainJson} from './plain-json';
import type {Story} from './stories';

/** What the story's component may call: each call is handed on as a line of text. */
export const loggingCallbacks = ({argTypes}: Story, log: (line: string) => void) =>
  Object.fromEntries(
    Object.entries(argTypes).flatMap(([arg, {action}]) =>
      action
        ? [[arg, (...values: unknown[]) => log([action, ...values.map(inWords)].join(' '))] as const]
        : [],
    ),
  );

const inWords = (value: unknown) => plainJson(value) ?? String(value);
