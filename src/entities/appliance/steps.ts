import type {Link} from '@/entities/link';
import type {Reply, Values} from '@/shared/ble';
import {delay} from '@/shared/lib/delay';
import {inTurn, lineTo} from './line';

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

/**
 * Sends them in turn with all other orders for the appliance, and to the end, even when the page has gone. False when one
 * was not answered as it had to be, or when a later order did not wait for the answer any longer: a start must not go on
 * after the stop.
 */
export const runSteps = (link: Link, steps: Steps) => {
  const line = lineTo(link);
  line.orders += 1;
  const own = line.orders;
  const isOvertaken = () => line.begun !== own;
  return inTurn(link, async link => {
    line.begun = own;
    const known = typeof steps === 'function' ? await steps(link) : steps;
    for (const step of known ?? []) {
      if (isOvertaken() || !(await take(link, step))) return false;
    }
    return known !== null && !isOvertaken();
  });
};

const take = async (link: Link, {send, values, needs = 'anything', pause}: Step) => {
  const reply = await link.send(send, values);
  const isAsNeeded = typeof needs === 'function' ? needs : says[needs];
  if (!reply || !isAsNeeded(reply)) return false;
  if (pause) await delay(pause);
  return true;
};

const says = {
  anything: () => true,
  success: ({success}: Partial<Reply>) => Boolean(success),
  noError: ({error}: Partial<Reply>) => !error,
};
