import {replaceEqualDeep} from '@tanstack/react-query';

/** Runs a job every so many milliseconds, until the end that it returns is called. */
export type Clock = (job: () => void, every: number) => () => void;

type Options<Reading> = {
  /** Asks for the state. When that fails, there is no reading: null. */
  read: () => Promise<Reading | null>;
  onReading: (reading: Reading | null) => void;
  clock?: Clock;
};

/** So many ticks a patient poller waits for an answer, before it takes it for lost. */
const MOST_SKIPPED = 2;

/**
 * Reads a state again and again. Each reading is asked for even while the last is under way, unless the poller is
 * patient; one that was asked for earlier never follows a later one. A reading that equals the last is the same object.
 */
export const createPoller = <Reading>({read, onReading, clock = realClock}: Options<Reading>) => {
  let isOpen = false;
  let asked = 0;
  let heard = 0;
  let skipped = 0;
  let last: Reading | null = null;
  const waiting = new Map<number, () => void>();

  const dropUnderWay = () => {
    heard = asked;
  };

  const hear = (number: number, reading: Reading | null) => {
    for (const [earlier, goOn] of waiting) if (earlier <= number) goOn();
    if (number <= heard) return;
    heard = number;
    last = replaceEqualDeep(last, reading);
    onReading(last);
  };

  /** Resolves when its answer has come, or a later one: the earlier may be lost. Sometimes less than all will do. */
  const readNow = async (ask = read) => {
    if (!isOpen) return;
    skipped = 0;
    asked += 1;
    const number = asked;
    const isAnswered = new Promise<void>(goOn => waiting.set(number, goOn));
    ask()
      .catch(() => null) // no answer is a reading too
      .then(reading => hear(number, reading));
    await isAnswered;
    waiting.delete(number);
  };

  return {
    /** Nothing is asked before this, nor heard after the end that it returns is called. */
    open: () => {
      isOpen = true;
      return () => {
        isOpen = false;
        dropUnderWay();
      };
    },
    /** The first reading comes after one period. */
    start: (every: number, isPatient = false) =>
      clock(() => {
        const isDue = !isPatient || asked === heard || skipped === MOST_SKIPPED;
        if (isDue) readNow();
        else skipped += 1;
      }, every),
    readNow,
    /** The readings under way were asked for before a change, and would show the old state. */
    dropUnderWay,
  };
};

const realClock: Clock = (job, every) => {
  const timer = setInterval(job, every);
  return () => clearInterval(timer);
};
