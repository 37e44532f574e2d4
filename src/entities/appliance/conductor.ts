import {replaceEqualDeep} from '@tanstack/react-query';
import type {Link} from '@/entities/link';
import type {ApplianceEvent, Outcome, Reduce} from './outcome';
import {runSteps} from './steps';

/** What is around a page at the moment, and what it can have done. */
export type Surroundings<State, Model, Kept> = {
  link: Link;
  model: Model;
  draw: (state: State) => void;
  keep?: (kept: Kept) => void;
  report: (programId: string) => void;
  readNow: () => void;
  /** Readings that were asked for before a command was answered show the old state. */
  dropReadings: () => void;
};

type Options<State, Event, Model, Kept, Reading> = {
  initial: State;
  reduce: Reduce<State, Event, Model, Kept, Reading>;
  around: () => Surroundings<State, Model, Kept>;
};

/** Tells the rules what happens, one event after the other, and does what they say. */
export const createConductor = <State, Event, Model, Kept, Reading>({
  initial,
  reduce,
  around,
}: Options<State, Event, Model, Kept, Reading>) => {
  let state = initial;
  let isOpen = false;

  const tell = (event: Event | ApplianceEvent<Reading>) => {
    if (!isOpen) return;
    const {link, model, draw, keep, report, readNow} = around();
    const outcome = reduce(state, event, model);
    if (outcome.steps?.some(({send}) => !link.can(send))) return;
    state = replaceEqualDeep(state, outcome.state);
    draw(state);
    if (outcome.keep !== undefined) keep?.(outcome.keep);
    if (outcome.finished !== undefined) report(outcome.finished);
    if (outcome.isReadAgain) readNow();
    carryOut(link, outcome);
  };

  const carryOut = async (link: Link, {steps, done, failed}: Outcome<State, Event, Kept>) => {
    if (!steps) return;
    const next = (await runSteps(link, steps)) ? done : failed;
    around().dropReadings();
    if (next) tell(next);
  };

  return {
    tell,
    /** After the end that it returns the steps under way go on, but nothing more happens here. */
    open: () => {
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },
  };
};
