import {useEffect, useRef} from 'react';
import type {Drags} from './types';

/** A finger that has not moved for so long rests. */
const REST_MS = 100;

export const drags: Drags = {
  // They would take every drag, also that of a slider that lies on them.
  turnPages: false,
  // The gesture reports the speed of the last movement, however long ago that was.
  useReleaseSpeed: () => {
    const movedAt = useRef(0);
    useEffect(() => {
      const end = new AbortController();
      const note = ({timeStamp}: PointerEvent) => {
        movedAt.current = timeStamp;
      };
      // Unit tests have no page.
      globalThis.document?.addEventListener('pointermove', note, {capture: true, signal: end.signal});
      return () => end.abort();
    }, []);
    return reported => (performance.now() - movedAt.current < REST_MS ? reported : 0);
  },
};
