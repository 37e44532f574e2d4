import type {Link} from '@/entities/link';

export type Line = {
  /** How many orders were given. Whoever did not give the latest does not know the appliance any more. */
  orders: number;
  last: Promise<unknown>;
};

const lines = new Map<string, Line>();

/** What all pages of an appliance have in common. */
export const lineTo = ({deviceId}: Link) => {
  const line = lines.get(deviceId) ?? {orders: 0, last: Promise.resolve()};
  lines.set(deviceId, line);
  return line;
};

/**
 * Does it once all that was begun before is done, whichever page began it: else a start could overtake the stop that was
 * pressed after it. The connection is kept until then, even when the pages have gone.
 */
export const inTurn = async <Result>(link: Link, work: () => Promise<Result>) => {
  const line = lineTo(link);
  const letGo = link.keep();
  const turn = line.last.then(work, work);
  line.last = turn;
  try {
    return await turn;
  } finally {
    letGo();
  }
};
