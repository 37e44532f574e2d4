import type {Link} from '@/entities/link';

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
