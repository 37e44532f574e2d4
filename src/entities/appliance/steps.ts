import type {Link} from '@/entities/link';
import {delay} from '@/shared/lib/delay';
import {tellToTryLater} from '@/shared/lib/snack';
import {beginWork} from '@/shared/lib/unfinished-work';
import {inTurn, lineTo, numberPress} from './line';
import {isDecision, isStop, type Step, says} from './step';

/** A function asks the appliance, by the link that it is given, what the steps depend on; null when there is no answer. */
type Steps = Step[] | ((link: Link) => Promise<Step[] | null>);

/**
 * "refused": the appliance has said no. "brokenOff": it says nothing. "late": see `isLate`. "overtaken": a stop or another
 * program was wanted meanwhile.
 */
export type Ending = 'done' | 'refused' | 'brokenOff' | 'late' | 'overtaken';

/** What the person wanted hasn't happened, though they wanted nothing else since. */
export const isLost = (ending: Ending) => ending !== 'done' && ending !== 'overtaken';

/** For an order of a person. The cloud's link tells by itself what the cloud has answered. */
export const tellIfLost = ({carrier}: Link, ending: Ending) => {
  if (ending === 'late' || (isLost(ending) && carrier !== 'cloud')) tellToTryLater();
};

/** Nobody counts on a start any more that has not gone out by then. */
const LATE_MS = 30_000;

/**
 * The phone stops the app's timers when it goes into the pocket. What waits for one goes on when the app is opened again:
 * an oven would heat hours after the press. A stop is never too late.
 */
export const isLate = (steps: Step[], pressedAt: number) =>
  isDecision(steps) && !isStop(steps) && Date.now() - pressedAt > LATE_MS;

/**
 * Sends the steps in turn with all other orders for the appliance, and to the end, even when the page has gone. Only a
 * start, a stop or a program is overtaken, and only by a later one of them: the rest of a start must not follow the stop,
 * but does follow the flip of a switch. No stop waits for long, whatever hangs before it. Of programs that are chosen in a
 * row only the last one is sent, unless their turn comes sooner: a start would wait for all of them.
 *
 * An order that had to wait before it could be given brings the number of its press: a program that was chosen meanwhile
 * overtakes it, too.
 */
export const runSteps = (link: Link, steps: Steps, number = numberPress(lineTo(link))): Promise<Ending> => {
  const line = lineTo(link);
  const endWork = beginWork();
  line.given += 1;
  line.unended += 1;
  const pressedAt = Date.now();
  const given = typeof steps === 'function' ? [] : steps; // a function tells only when its turn has come
  const isUrgent = isStop(given);
  if (isUrgent) line.decision = number;
  const order = {program: programIn(given), isReplaced: false};
  if (order.program && line.latest?.program === order.program) line.latest.isReplaced = true;
  line.latest = order;

  const send = async (link: Link): Promise<Ending> => {
    const known = typeof steps === 'function' ? await steps(link) : steps;
    if (!known) return 'brokenOff';
    if (order.isReplaced) return 'overtaken';
    const isOvertaken = () => isDecision(known) && line.decision > number;
    if (isDecision(known)) line.decision = Math.max(line.decision, number);
    if (isStop(known)) line.stop = number;
    for (const step of known) {
      if (isOvertaken()) return 'overtaken';
      const ending = isLate(known, pressedAt) ? 'late' : await take(link, step);
      if (ending !== 'done') return ending;
      // The stop that could wait no longer may have arrived before it.
      if (isOvertaken() && !isStop(known) && line.stop === line.decision)
        await inTurn(link, link => link.send('Stop'), 'notAtAll');
    }
    return isOvertaken() ? 'overtaken' : 'done';
  };
  return inTurn(link, send, isUrgent ? 'briefly' : 'forItsTurn').finally(() => {
    line.unended -= 1;
    endWork();
  });
};

/** What the steps set, if there is a program among them. Only like replaces like: the same commands with the same fields. */
const programIn = (steps: Step[]) =>
  isDecision(steps) && steps.some(({values}) => values)
    ? JSON.stringify(steps.map(({send, values = {}}) => [send, Object.keys(values)]))
    : null;

const take = async (link: Link, {send, values, needs = 'anything', pause}: Step): Promise<Ending> => {
  const reply = await link.send(send, values);
  const isAsNeeded = typeof needs === 'function' ? needs : says[needs];
  if (!reply) return 'brokenOff';
  if (!isAsNeeded(reply)) return 'refused';
  if (pause) await delay(pause);
  return 'done';
};
