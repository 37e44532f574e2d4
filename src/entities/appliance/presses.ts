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
 * What a page has ordered, and has not yet heard the end of. A second press on it sends nothing, and ends with the first:
 * unless something else of its kind was wanted in between, or a program, which brings settings of its own, or it is a stop
 * that has not been answered for too long. Nor does the second tap of a double tap, however soon the first was refused. A
 * stop is never too many.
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
