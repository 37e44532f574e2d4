const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

/** Runs until it succeeds, with longer and longer pauses. Returns what ends it. */
export const keepTrying = (attempt: () => Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWanted = true;
  const run = (pause: number) =>
    attempt().catch(() => {
      if (isWanted) timer = setTimeout(run, pause, Math.min(pause * 2, LONGEST_PAUSE_MS));
    });
  run(FIRST_PAUSE_MS);
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
};
