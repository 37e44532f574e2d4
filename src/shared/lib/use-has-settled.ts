import {useEffect, useState} from 'react';

/** How long whatever has just come under the finger takes no touch. */
export const GLANCE_MS = 350;

/**
 * False for a moment after what lies under the finger has changed: the second tap of a double tap was meant for what was
 * there before. `place` names what is there now.
 */
export const useHasSettled = (place: unknown) => {
  const [settled, settle] = useState<unknown>(NOWHERE);
  useEffect(() => {
    const glance = setTimeout(() => settle(place), GLANCE_MS); // counted from when it can be seen
    return () => {
      clearTimeout(glance);
      settle(NOWHERE); // whoever comes straight back finds it changed, too
    };
  }, [place]);
  return settled === place;
};

const NOWHERE = Symbol('nowhere');
