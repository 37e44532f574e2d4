import {replaceEqualDeep} from '@tanstack/react-query';
import type {Link} from '@/entities/link';
import {noop} from '@/shared/lib/handlers';
import {inTurn, type Line, numberPress} from './line';
import type {ApplianceEvent, Outcome, Reduce} from './outcome';
import {createPresses} from './presses';
import {isDecision, isStop, type Step} from './step';
import {type Ending, isLate, isLost, runSteps, tellIfLost} from './steps';

/** What the rules need of the page at this moment: its link and traits, and ways to draw, read and report. */
export type Surroundings<State, Traits, Memory, Reading> = {
  link: Link;
  traits: Traits;
  draw: (state: State) => void;
  remember?: (memory: Memory) => void;
  report: (programId: string) => void;
  read: (link: Link) => Promise<Reading | null>;
  readNow: () => Promise<void>;
  /** Readings that were asked for before a command was answered show the old state. */
  dropReadings: () => void;
};

type Options<State, Event, Traits, Memory, Reading> = {
  line: Line;
  initial: State;
  reduce: Reduce<State, Event, Traits, Memory, Reading>;
  around: () => Surroundings<State, Traits, Memory, Reading>;
};

/** Tells the rules what happens, one event after the other, and does what they say. */
export const createConductor = <State, Event, Traits, Memory, Reading>({
  line,
  initial,
  reduce,
  around,
}: Options<State, Event, Traits, Memory, Reading>) => {
  let state = initial;
  /** The latest order that a reading knows of: none for sure, while one is under way. */
  const latestOrder = () => (line.unended > 0 ? null : line.given);
  /** The latest order whose effect the page knows. */
  let known = latestOrder();
  const press = createPresses();
  /**
   * How many orders have had to wait for a reading. `press` hears of them late: without this, the second stop of "stop,
   * start, stop" would be taken for the first.
   */
  let waits = 0;
  /** How many orders the page itself has given. */
  let own = 0;
  const countOthers = () => line.given - own;

  /** One that had to wait for a reading, or follows from another, has the number of the press already. */
  type Order = Outcome<State, Memory> & {number?: number};

  const decide = (event: Event | ApplianceEvent<Reading>) => reduce(state, event, around().traits);

  const stepsOf = (event: Event) => decide(event).steps ?? [];

  const canSend = (steps: Step[]) => steps.every(({send}) => around().link.can(send));

  /** Does what the rules have said. Resolves with whether the appliance has obeyed, once the page shows what came of it. */
  const follow = (outcome: Order): Promise<boolean> => {
    const {draw, remember, report, readNow} = around();
    const next = replaceEqualDeep(state, outcome.state);
    if (next !== state) draw(next); // React would draw once more to find out that nothing has changed
    state = next;
    if (outcome.remember !== undefined) remember?.(outcome.remember);
    if (outcome.finished !== undefined) report(outcome.finished);
    const reading = outcome.isReadAgain ? readNow() : undefined;
    const order = carryOut(outcome);
    return Promise.all([order, reading]).then(([isDone]) => isDone);
  };

  const carryOut = async ({steps, done, failed, isUnasked, ...order}: Order) => {
    if (!steps) return true;
    const number = order.number ?? numberPress(line);
    const {link} = around();
    const ending = canSend(steps) ? await send(link, steps, number, isUnasked) : 'brokenOff';
    if (!isUnasked) tellIfLost(link, ending);
    const next = ending === 'done' ? done?.(state) : failed?.(state, ending);
    if (next) await follow({number, ...next});
    return !isLost(ending);
  };

  const send = async (link: Link, steps: Step[], number: number, isUnasked = false): Promise<Ending> => {
    // A page that nobody has touched may still wait for its first reading.
    const dropReadings = isUnasked ? noop : around().dropReadings;
    dropReadings();
    const wasUpToDate = isUpToDate();
    const answer = runSteps(link, steps, number);
    own += 1;
    if (wasUpToDate) known = line.given;
    const ending = await answer;
    dropReadings();
    return ending;
  };

  /** `others` tells by how many orders of other pages the press came later: they may have undone what it would repeat. */
  const order = (event: Event, number?: number, others = countOthers()) => {
    const outcome = {...decide(event), number};
    const {steps} = outcome;
    if (!steps?.length) return follow(outcome); // what sends nothing can't be sent twice
    const since = isStop(steps) ? waits : others;
    if (canSend(steps)) return press(steps, () => follow(outcome), [event, since]);
    tellIfLost(around().link, 'brokenOff');
    return Promise.resolve(false);
  };

  const orderWhenUpToDate = async (event: Event) => {
    const number = numberPress(line);
    const others = countOthers();
    const pressedAt = Date.now();
    waits += 1;
    const {ending} = await inTurn(around().link, async link => {
      await catchUp(link);
      const steps = stepsOf(event);
      if (isDecision(steps) && line.decision > number) return {ending: true};
      if (isLate(steps, pressedAt)) {
        tellIfLost(link, 'late');
        return {ending: false};
      }
      return {ending: order(event, number, others)}; // in a record, or this turn would wait for the order's own
    });
    return ending;
  };

  const isUpToDate = () => known === line.given;

  const catchUp = async (link: Link) => {
    if (!isUpToDate()) await readAnew(link);
  };

  const readAnew = async (link: Link) => {
    const latest = latestOrder();
    hear({type: 'read', reading: await around().read(link)});
    known = latest;
  };

  const hear = (event: ApplianceEvent<Reading>) => void follow({isUnasked: true, ...decide(event)});

  return {
    /** What comes from the appliance. */
    hear,
    /** Reads the appliance if another page has had it do something. */
    refresh: () => {
      if (!isUpToDate()) inTurn(around().link, catchUp);
    },
    /** What the appliance is like now, for whoever can't go by the last reading. */
    look: async () => {
      await inTurn(around().link, readAnew);
      return state;
    },
    /**
     * What a person wants, decided by what the page knows. Resolves with false when the appliance has not obeyed; an
     * order that the person's next one has overtaken has not failed.
     */
    order,
    /** The same, once the page has read what the order of another page has changed. Only a stop doesn't wait for that. */
    ask: (event: Event) => {
      const canDecide = isUpToDate() || isStop(stepsOf(event));
      return canDecide ? order(event) : orderWhenUpToDate(event);
    },
  };
};
