import {PATIENCE_MS} from './line';
import {isDecision, isStop, type Step} from './step';

type Order = {
  text: string;
  since: number;
  /** False when the appliance has not obeyed. */
  ending: Promise<boolean>;
};

/**
 * What a page has ordered, and has not yet heard the end of. A second press on it sends nothing, and ends with the first:
 * unless something else of its kind was wanted in between, or it is a stop that has not been answered for too long.
 */
export const createPresses = () => {
  /** The latest of each kind. */
  const underWay = new Map<string, Order>();

  return (steps: Step[], give: () => Promise<boolean>) => {
    const kind = isDecision(steps) ? 'decision' : steps.map(({send}) => send).join();
    const text = JSON.stringify(steps);
    const latest = underWay.get(kind);
    const isOverdue = latest && isStop(steps) && Date.now() - latest.since >= PATIENCE_MS;
    if (latest?.text === text && !isOverdue) return latest.ending;
    const order = {text, since: Date.now(), ending: give()};
    underWay.set(kind, order);
    order.ending.finally(() => {
      if (underWay.get(kind) === order) underWay.delete(kind);
    });
    return order.ending;
  };
};
