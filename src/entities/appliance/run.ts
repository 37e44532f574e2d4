type Moment = {
  /** A program is at work whose end is worth a report. */
  isRunning: boolean;
  /** It has come to its end, or nothing is at work. */
  isOver: boolean;
};

/** Follows a run from reading to reading: its end counts once, and only if the run was seen. */
export const followRun = (wasSeen: boolean, {isRunning, isOver}: Moment) => {
  const isSeen = wasSeen || isRunning;
  return {isRunSeen: isSeen && !isOver, hasEnded: isSeen && isOver};
};
