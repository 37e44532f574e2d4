import type {Clock} from '../clock';

/** One thing after another that a cooking appliance does. `Infinity` waits for a person. */
type Phase<State> = {state: State; minutes: number};

const MINUTE = 60_000;

/** The course of a program, by the clock. When it has ended nothing is at work. */
export const createCourse = <State>(clock: Clock) => {
  let phases: Phase<State>[] = [];
  let begunAt = 0;

  const passTime = () => {
    for (let [now] = phases; now && clock.now() >= begunAt + now.minutes * MINUTE; [now] = phases) {
      begunAt += now.minutes * MINUTE;
      phases = phases.slice(1);
    }
  };
  const goOnWith = (next: Phase<State>[]) => {
    phases = next.filter(({minutes}) => minutes > 0);
    begunAt = clock.now();
  };

  return {
    begin: goOnWith,
    stop: () => goOnWith([]),
    /** What is at work, and for how long still; seconds count as begun minutes. */
    now: () => {
      passTime();
      const [phase] = phases;
      if (!phase) return undefined;
      const secondsLeft = Math.ceil((begunAt + phase.minutes * MINUTE - clock.now()) / 1000);
      return {state: phase.state, secondsLeft, minutesLeft: Math.ceil(secondsLeft / 60)};
    },
    /** A person has the next phase begin. */
    next: () => {
      passTime();
      goOnWith(phases.slice(1));
    },
    /** What is at work takes so long from now on. */
    changeTime: (minutes: number) => {
      passTime();
      const [phase, ...rest] = phases;
      if (phase) goOnWith([{...phase, minutes}, ...rest]);
    },
  };
};
