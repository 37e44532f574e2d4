import {purposeOf} from '@/entities/link';
import type {Reply, Values} from '@/shared/ble';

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

/** One command by itself; beside others it only ends what is in their way. */
export const isStop = ([first, ...others]: Step[]) => first?.send === 'Stop' && others.length === 0;

export const isDecision = (steps: Step[]) => steps.some(({send}) => purposeOf(send) === 'decision');

export const says = {
  anything: () => true,
  success: ({success}: Partial<Reply>) => Boolean(success),
  noError: ({error}: Partial<Reply>) => !error,
};
