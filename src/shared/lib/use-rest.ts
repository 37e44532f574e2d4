import {useEffect, useState} from 'react';

/** For a button that rests after each press, however soon the answer comes. */
export const useRest = (ms: number) => {
  const [isResting, setIsResting] = useState(false);
  useEffect(() => {
    if (!isResting) return;
    const end = setTimeout(setIsResting, ms, false);
    return () => clearTimeout(end);
  }, [isResting, ms]);
  return {isResting, rest: () => setIsResting(true)};
};
