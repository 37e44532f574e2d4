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
  needs?: keyof typeof says;
  /** Milliseconds that the appliance needs after it. */
  pause?: number;
};

/**
 * Sends them to the end, even when the page has gone. False when one was not answered as it had to be. Steps that depend
 * on what the appliance says are worked out when their turn comes; null when it does not say it.
 */
export const runSteps = (link: Link, steps: Step[] | (() => Promise<Step[] | null>)) => {
  lineTo(link).orders += 1;
  return inTurn(link, async () => {
    const known = typeof steps === 'function' ? await steps() : steps;
    return known !== null && sendAll(link, known);
  });
};

const sendAll = async (link: Link, steps: Step[]) => {
  for (const {send, values, needs = 'anything', pause} of steps) {
    const reply = await link.send(send, values);
    if (!reply || !says[needs](reply)) return false;
    if (pause) await delay(pause);
  }
  return true;
};

const says = {
  anything: () => true,
  success: ({success}: Partial<Reply>) => Boolean(success),
  noError: ({error}: Partial<Reply>) => !error,
};
