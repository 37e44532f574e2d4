/**
 * Hands out timers that can be ended together. Those started here share one set of numbers and one
 * flag: stop() clears what the set holds and raises the flag, after which a start returns 0 and
 * schedules nothing.
 */
type Act = (...values: unknown[]) => void;

const FRAME_MS = 16;

/** The phone's timers, which end with the story. What throws in them fails it. */
export const createTimers = () => {
  const running = new Set<number>();
  let isOver = false;
  const start =
    (begin: typeof setTimeout | typeof setInterval) =>
    (act: Act, ms?: number, ...values: unknown[]) => {
      if (isOver) return 0;
      // Node gives a Timeout object; its number is what a phone's timer looks like, and
      // clearTimeout takes that too.
      const timer = Number(begin(act, ms, ...values));
      running.add(timer);
      return timer;
    };
  const stop = (timer: number) => {
    // In Node this ends an interval as well, so one function serves all three ways of clearing.
    clearTimeout(timer);
    running.delete(timer);
  };
  const later = start(setTimeout);
  return {
    later,
    global: {
      setTimeout: later,
      setInterval: start(setInterval),
      requestAnimationFrame: (act: Act) => later(() => act(performance.now()), FRAME_MS),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
    },
    stop: () => {
      isOver = true;
      for (const timer of running) clearTimeout(timer);
    },
  };
};
