import {useRef, useState} from 'react';
import {noop} from './handlers';
import {isPromise} from './promises';
import {tryAgain} from './snack';
import {useDeliberatePress} from './use-deliberate-press';

/** What is answered sooner needs no sign. Whoever presses sees one within 0.2 s. */
const SOON_MS = 100;

/**
 * For a button that changes its meaning in place, or whose press takes its time: a handler that returns a promise is
 * answered when that settles. `isWaiting` until then, unless the button means something else by now.
 */
export const useAnsweredPress = (meaning: unknown, onPress?: () => unknown, isStop = false) => {
  const [waiting, setWaiting] = useState<{meaning: unknown} | null>(null);
  const hasFailed = useRef(false);
  const pressOnce = () => {
    if (hasFailed.current) tryAgain();
    const answer = onPress?.();
    if (!isPromise(answer)) return;
    const own = {meaning};
    const timer = setTimeout(setWaiting, SOON_MS, own);
    const end = (isDone: unknown) => {
      hasFailed.current = isDone === false;
      clearTimeout(timer);
      setWaiting(waiting => (waiting === own ? null : waiting));
    };
    answer.catch(noop).then(end); // whoever made the promise tells of a failure
  };
  const press = useDeliberatePress(meaning, pressOnce, isStop);
  return {press, isWaiting: waiting !== null && waiting.meaning === meaning};
};
