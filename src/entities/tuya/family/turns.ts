import {foreground} from '@/shared/platform/foreground';
import {endOrder, hasReported, type TuyaOrder} from '../device-state';

type Order = {
  ordered: TuyaOrder;
  /** Resolves with whether the platform has taken it. */
  send: () => Promise<boolean>;
};

/** The pause after an order, and the last wish of those that came meanwhile. */
type Turn = {order: Order; next?: Order};

/** By device and key, whichever page or card the order comes from. */
const turns = new Map<string, Turn>();

/**
 * Of the orders that come during the pause, the last is sent at its end: sooner when the app leaves the front, since the
 * phone would stop the timer with it, and send the order hours later. An order that nobody took needs no pause.
 */
export const sendInTurn = async (name: string, pause: number, order: Order) => {
  const current = turns.get(name);
  if (current) {
    current.next = order;
    return;
  }
  const turn: Turn = {order};
  const end = () => {
    clearTimeout(timer);
    stopListening();
    turns.delete(name);
    if (!turn.next) return;
    if (isDone(turn.next.ordered, order.ordered)) endOrder(turn.next.ordered);
    else sendInTurn(name, pause, turn.next);
  };
  const timer = setTimeout(end, pause);
  const stopListening = foreground.onChange(isInFront => {
    if (!isInFront && turn.next) end();
  });
  turns.set(name, turn);
  const isTaken = await order.send();
  if (!isTaken && turns.get(name) === turn) end();
};

/** Whoever has come back to what the device was told last wants nothing more of it. */
const isDone = (wish: TuyaOrder, told: TuyaOrder) =>
  JSON.stringify(wish) === JSON.stringify(told) && hasReported(wish);
