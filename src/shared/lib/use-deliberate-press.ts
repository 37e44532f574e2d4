import {useRef} from 'react';

/** Of two taps closer than this, the second was not meant. */
export const DOUBLE_TAP_MS = 300;

/** Taps that follow each other closer than this belong together. */
const SERIES_MS = 600;

/** Whoever taps on for so long has seen what the button says now. */
const LONGEST_MS = 1500;

/**
 * For a button that changes its meaning in place. A series of taps keeps the meaning that it began with, and a press that
 * follows a change at once was meant for what the button said before: under another meaning they do nothing. So neither a
 * double tap on "start" stops, nor a second, slower "stop" starts. But whoever wants something to stop goes on tapping until
 * it does: a tap that would stop it, and came too soon, keeps none of the next from being heard.
 */
export const useDeliberatePress = (meaning: unknown, onPress?: () => unknown, isStop = false) => {
  const button = useRef({meaning, former: meaning, since: Number.NEGATIVE_INFINITY});
  const series = useRef({meaning, last: Number.NEGATIVE_INFINITY});
  if (button.current.meaning !== meaning) {
    button.current = {meaning, former: button.current.meaning, since: performance.now()};
  }
  return () => {
    const now = performance.now();
    const {former, since} = button.current;
    const isRead = now - since >= DOUBLE_TAP_MS;
    const goesOn = now - series.current.last < SERIES_MS && now - since < LONGEST_MS;
    const meant = goesOn ? series.current.meaning : isRead ? meaning : former;
    const isMeant = isRead && meant === meaning;
    if (isMeant || !isStop) series.current = {meaning: meant, last: now};
    return isMeant ? onPress?.() : undefined;
  };
};
