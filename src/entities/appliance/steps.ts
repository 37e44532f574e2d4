import type {Link} from '@/entities/link';
import type {Reply, Values} from '@/shared/ble';
import {delay} from '@/shared/lib/delay';

/** One command of several that follow each other. */
export type Step = {
  /** The catalogue's name of the command. */
  send: string;
  values?: Values;
  /** What the answer has to say, or the rest is not sent. Without it any answer will do. */
  needs?: keyof typeof says | ((reply: Partial<Reply>) => boolean);
  /** Milliseconds that the appliance needs after it. */
  pause?: number;
};

/** Steps that depend on what the appliance says ask it by the link that they are given; null when it does not say it. */
export type Steps = Step[] | ((link: Link) => Promise<Step[] | null>);

/** "refused": the appliance has said no. "brokenOff": it says nothing, or a later order did not wait for it any longer. */
export type Ending = 'done' | 'refused' | 'brokenOff';

/**
 * Sends them in turn with all other orders for the appliance, and to the end, even when the page has gone. What was
 * overtaken by a later order sends nothing more: a start must not go on after the stop.
 */
export const runSteps = (link: Link, steps: Steps): Promise<Ending> => {
  const line = lineTo(link);
  line.orders += 1;
  const own = line.orders;
  const isOvertaken = () => line.begun !== own;
  return inTurn(link, async link => {
    line.begun = own;
    const known = typeof steps === 'function' ? await steps(link) : steps;
    for (const step of known ?? []) {
      const ending = isOvertaken() ? 'brokenOff' : await take(link, step);
      if (ending !== 'done') return ending;
    }
    return known === null || isOvertaken() ? 'brokenOff' : 'done';
  });
};

const take = async (link: Link, {send, values, needs = 'anything', pause}: Step): Promise<Ending> => {
  const reply = await link.send(send, values);
  const isAsNeeded = typeof needs === 'function' ? needs : says[needs];
  if (!reply) return 'brokenOff';
  if (!isAsNeeded(reply)) return 'refused';
  if (pause) await delay(pause);
  return 'done';
};

const says = {
  anything: () => true,
  success: ({success}: Partial<Reply>) => Boolean(success),
  noError: ({error}: Partial<Reply>) => !error,
};

export type Line = {
  /** How many orders were given. Whoever did not give the latest does not know the appliance any more. */
  orders: number;
  /** The number of the order that began last. */
  begun: number;
  /** Until then the next one waits. */
  last: Promise<unknown>;
};

/** Nobody waits longer than this for the answer to another's command. */
export const PATIENCE_MS = 3000;

const lines = new Map<string, Line>();

/** What all pages of an appliance have in common. */
export const lineTo = ({deviceId}: Link) => {
  const line = lines.get(deviceId) ?? {orders: 0, begun: 0, last: Promise.resolve()};
  lines.set(deviceId, line);
  return line;
};

/**
 * Does it once all that was begun before is done, whichever page began it: else a start could overtake the stop that was
 * pressed after it. Only who gets no answer for too long is passed by. The connection is kept until the work is done,
 * even when the pages have gone. The work has to send by the link that it is given.
 */
export const inTurn = async <Result>(link: Link, work: (link: Link) => Promise<Result>) => {
  const line = lineTo(link);
  const letGo = link.keep();
  const before = line.last;
  let letNextBegin = () => {};
  line.last = new Promise<void>(resolve => {
    letNextBegin = resolve;
  });
  const send: Link['send'] = async (command, values) => {
    const patience = setTimeout(letNextBegin, PATIENCE_MS);
    const reply = await link.send(command, values);
    clearTimeout(patience);
    return reply;
  };
  await before;
  try {
    return await work({...link, send});
  } finally {
    letNextBegin();
    letGo();
  }
};
