import {useEffect, useState} from 'react';
import {startPatience} from '@/shared/lib/while-in-front';

/** How long a page waits for its first reading before it says that there is none. */
const FIRST_READING_MS = 5000;

/**
 * Whether a page waits for a reading that will not come: the first has told nothing, or the model lacks the commands, maybe
 * for good. An answer that is only slow is waited for.
 */
export const useVainWait = (isWaiting: boolean, canAsk: boolean) => {
  const [isOverdue, setIsOverdue] = useState(false);
  const [isAnswered, setIsAnswered] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const endWait = startPatience(() => setIsOverdue(true), FIRST_READING_MS);
    return () => {
      endWait();
      setIsOverdue(false);
      setIsAnswered(false);
    };
  }, [isWaiting]);
  return {
    isInVain: isWaiting && isOverdue && (isAnswered || !canAsk),
    countAnswer: () => isWaiting && setIsAnswered(true),
  };
};
