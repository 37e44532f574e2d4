type Follower = {
  /** How far the finger has come down, in pixels. */
  onPull: (distance: number) => void;
  onRelease: () => void;
};

/** Hears of each finger that pulls at the area while its first element, which scrolls, is at its top. */
export const followPulls = (area: HTMLElement, {onPull, onRelease}: Follower) => {
  const end = new AbortController();
  const options = {passive: true, signal: end.signal};
  let start: number | undefined;
  const begin = ({touches}: TouchEvent) => {
    start = area.firstElementChild?.scrollTop ? undefined : touches[0]?.clientY;
  };
  const pull = ({touches: [finger]}: TouchEvent) => {
    if (finger && start !== undefined) onPull(Math.max(0, finger.clientY - start));
  };
  area.addEventListener('touchstart', begin, options);
  area.addEventListener('touchmove', pull, options);
  area.addEventListener('touchend', onRelease, options);
  area.addEventListener('touchcancel', onRelease, options);
  return () => end.abort();
};
