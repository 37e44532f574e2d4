import {DOUBLE_TAP_MS} from '@/shared/lib/use-deliberate-press';
import {PATIENCE_MS} from './line';
import {isDecision, isStop, type Step} from './step';

type Order = {
  text: string;
  since: number;
  /** False when the appliance has not obeyed. */
  ending: Promise<boolean>;
  isOver?: boolean;
};

/**
 * Sends nothing for a press that only repeats the page's latest one of its kind: it ends with that.
 *
 * - It repeats what is still under way, and as the second tap of a double tap also what was refused at once.
 * - A stop counts again once the first has ended, or was not answered for `PATIENCE_MS`.
 * - A setting counts again after a start, a stop or a program, which may have changed it.
 */
export const createPresses = () => {
  /** The latest start, stop or program, and the latest changed setting. */
  const given = new Map<'decision' | 'setting', Order>();

  /** Two wishes may send the same, and are two all the same. */
  return (steps: Step[], give: () => Promise<boolean>, wish?: unknown) => {
    const kind = isDecision(steps) ? 'decision' : 'setting';
    const text = JSON.stringify([wish, steps]);
    const latest = given.get(kind);
    if (latest?.text === text && isStillMeant(latest, steps)) return latest.ending;
    const order: Order = {text, since: performance.now(), ending: give()};
    given.set(kind, order);
    if (kind === 'decision') given.delete('setting');
    order.ending.finally(() => {
      order.isOver = true;
    });
    return order.ending;
  };
};

const isStillMeant = ({since, isOver}: Order, steps: Step[]) => {
  const passed = performance.now() - since;
  if (isStop(steps)) return !isOver && passed < PATIENCE_MS;
  return !isOver || passed < DOUBLE_TAP_MS;
};
