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

/** The person wants the appliance to stop. Before other steps the command only clears the way for them. */
export const isStop = ([first, ...others]: Step[]) => first?.send === 'Stop' && others.length === 0;

export const isDecision = (steps: Step[]) => steps.some(({send}) => purposeOf(send) === 'decision');

export const says = {
  anything: () => true,
  success: ({success}: Partial<Reply>) => Boolean(success),
  noError: ({error}: Partial<Reply>) => !error,
};
