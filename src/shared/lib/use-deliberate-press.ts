import {useRef} from 'react';

/** Of two taps closer than this, the second was not meant. */
export const DOUBLE_TAP_MS = 300;

/**
 * For a button that changes its meaning in place: a press that follows at once was meant for what it said before, and does
 * nothing. So a double tap on "start" doesn't stop.
 */
export const useDeliberatePress = (meaning: unknown, onPress?: () => unknown) => {
  const current = useRef({meaning, since: Number.NEGATIVE_INFINITY});
  if (current.current.meaning !== meaning) current.current = {meaning, since: performance.now()};
  return () => (performance.now() - current.current.since >= DOUBLE_TAP_MS ? onPress?.() : undefined);
};
