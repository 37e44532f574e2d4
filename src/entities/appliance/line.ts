import {type Link, purposeOf} from '@/entities/link';
import {idsChanged} from '@/shared/lib/appliance-ids';
import {foreground} from '@/shared/platform/foreground';

/** What all pages of an appliance have in common. */
export type Line = {
  /** How many orders were given. Whoever did not give the latest does not know the appliance any more. */
  given: number;
  /** How many of them have not come to their end yet. */
  unended: number;
  /** The number of the latest press: each order has one, also while it waits until it can be given. */
  pressed: number;
  /** The number of the latest start, stop or program. What an earlier one has not sent yet is no longer sent. */
  decision: number;
  /** The number of the latest stop that has gone out. */
  stop?: number;
  /** The latest order, and whether the next one has made it needless. */
  latest?: {program: string | null; isReplaced: boolean};
  /** Ends with what was begun last: the next order waits for it. */
  last: Promise<unknown>;
  /** Somebody has waited in vain for an answer, and none has come since. */
  isSilent: boolean;
};

/** Nobody waits longer than this for the answer to another's command. */
export const PATIENCE_MS = 3000;

const lines = new Map<string, Line>();

export const lineTo = ({deviceId}: Link) => {
  const line = lines.get(deviceId) ?? {
    given: 0,
    unended: 0,
    pressed: 0,
    decision: 0,
    last: Promise.resolve(),
    isSilent: false,
  };
  lines.set(deviceId, line);
  return line;
};

/** Orders are numbered by their press. */
export const numberPress = (line: Line) => {
  line.pressed += 1;
  return line.pressed;
};

// Pages that are open go on with the line that they know.
idsChanged.watch(ids => {
  for (const [old, id] of Object.entries(ids)) {
    const line = lines.get(old);
    if (line) lines.set(id, line);
  }
});

/**
 * Does the work once all that was begun before is done, whichever page began it: else a start could overtake the stop that
 * was pressed after it. A command without an answer holds up the others for `PATIENCE_MS` at most, and work that waits only
 * briefly begins after that, however many were begun before. The connection is kept until the work is done, even when the
 * pages have gone. The work has to send by the link that it is given: by another its silence would go unnoticed, and hold up
 * the next order for as long as it lasts.
 */
export const inTurn = async <Result>(
  link: Link,
  work: (link: Link) => Promise<Result>,
  wait: keyof typeof waits = 'forItsTurn',
) => {
  const line = lineTo(link);
  const letGo = link.keep();
  const before = line.last;
  let letNextBegin = () => {};
  const own = new Promise<void>(resolve => {
    letNextBegin = resolve;
  });
  // Some work may begin while what was begun before is still under way: the next waits for both.
  line.last = Promise.all([before, own]);
  const giveUp = () => {
    line.isSilent = true;
    letNextBegin();
  };
  const send: Link['send'] = async (command, values) => {
    // A stop that leaves right behind a start may arrive before it, and a start before a stop.
    const isWorthWaiting = !line.isSilent || purposeOf(command) === 'decision';
    const patience = setTimeout(giveUp, isWorthWaiting ? PATIENCE_MS : 0);
    const reply = await link.send(command, values);
    clearTimeout(patience);
    if (reply) line.isSilent = false;
    return reply;
  };
  await waits[wait](before);
  try {
    return await work({...link, send});
  } finally {
    letNextBegin();
    letGo();
  }
};

const waits = {
  forItsTurn: (before: Promise<unknown>) => before,
  briefly: (before: Promise<unknown>) => Promise.race([before, shortWait()]),
  notAtAll: () => undefined,
};

/** The phone stops the app's timers while it is away: then nobody waits. */
const shortWait = () =>
  new Promise<void>(resolve => {
    if (!foreground.isInFront()) return resolve();
    const end = () => {
      clearTimeout(timer);
      endWatch();
      resolve();
    };
    const timer = setTimeout(end, PATIENCE_MS);
    const endWatch = foreground.onChange(end);
  });
