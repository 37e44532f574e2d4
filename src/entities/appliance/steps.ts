import type {Link} from '@/entities/link';
import type {Reply, Values} from '@/shared/ble';
import {delay} from '@/shared/lib/promises';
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

/** Sends them to the end, even when the page has gone. False when one was not answered as it had to be. */
export const runSteps = (link: Link, steps: Step[]) => {
  lineTo(link).orders += 1;
  return inTurn(link, () => sendAll(link, steps));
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
