import {replaceEqualDeep} from '@tanstack/react-query';
import type {Link} from '@/entities/link';
import {delay} from '@/shared/lib/delay';
import type {ApplianceEvent, Outcome, Reduce} from './outcome';
import {inTurn, type Line, PATIENCE_MS, runSteps} from './steps';

/** What the rules need of the page at this moment: its link and model, and ways to draw, read and report. */
export type Surroundings<State, Model, Memory, Reading> = {
  link: Link;
  model: Model;
  draw: (state: State) => void;
  remember?: (memory: Memory) => void;
  report: (programId: string) => void;
  read: (link: Link) => Promise<Reading | null>;
  readNow: () => void;
  /** Readings that were asked for before a command was answered show the old state. */
  dropReadings: () => void;
};

type Options<State, Event, Model, Memory, Reading> = {
  line: Line;
  initial: State;
  reduce: Reduce<State, Event, Model, Memory, Reading>;
  around: () => Surroundings<State, Model, Memory, Reading>;
};

/** Tells the rules what happens, one event after the other, and does what they say. */
export const createConductor = <State, Event, Model, Memory, Reading>({
  line,
  initial,
  reduce,
  around,
}: Options<State, Event, Model, Memory, Reading>) => {
  let state = initial;
  /** The latest order whose effect the page knows. */
  let known = line.orders;

  const tell = (event: Event | ApplianceEvent<Reading>) => follow(reduce(state, event, around().model));

  const follow = (outcome: Outcome<State, Memory>) => {
    const {link, draw, remember, report, readNow} = around();
    if (outcome.steps?.some(({send}) => !link.can(send))) return;
    const next = replaceEqualDeep(state, outcome.state);
    if (next !== state) draw(next); // React would draw once more to find out that nothing has changed
    state = next;
    if (outcome.remember !== undefined) remember?.(outcome.remember);
    if (outcome.finished !== undefined) report(outcome.finished);
    if (outcome.isReadAgain) readNow();
    carryOut(link, outcome);
  };

  const carryOut = async (link: Link, {steps, done, failed}: Outcome<State, Memory>) => {
    if (!steps) return;
    around().dropReadings();
    const answer = runSteps(link, steps);
    known = line.orders;
    const ending = await answer;
    around().dropReadings();
    const next = ending === 'done' ? done?.(state) : failed?.(state, ending);
    if (next) follow(next);
  };

  const isUpToDate = () => known === line.orders;

  const catchUp = async (link: Link) => {
    if (!isUpToDate()) await readAnew(link);
  };

  const readAnew = async (link: Link) => {
    const {orders} = line;
    // Whoever wants the appliance to stop does not wait for a reading that hangs.
    const reading = await Promise.race([around().read(link), delay(PATIENCE_MS).then(() => null)]);
    tell({type: 'read', reading});
    known = orders;
  };

  return {
    tell,
    /** Reads the appliance if another page has had it do something. */
    refresh: () => {
      if (!isUpToDate()) inTurn(around().link, catchUp);
    },
    /** What the appliance is like now, for whoever can't go by the last reading. */
    look: async () => {
      await inTurn(around().link, readAnew);
      return state;
    },
    /** What a person wants. It is decided by what the appliance is like now, not before another page's order. */
    ask: (event: Event) => {
      if (isUpToDate()) return tell(event);
      inTurn(around().link, async link => {
        await catchUp(link);
        tell(event);
      });
    },
  };
};
