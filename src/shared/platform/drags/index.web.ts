import {keepFromPage} from './keep-from-page';
import type {Drags} from './types';

/** A finger that has not moved for so long rests. */
const REST_MS = 100;

let movedAt = 0;
const note = ({timeStamp}: PointerEvent) => {
  movedAt = timeStamp;
};
// Unit tests have no page.
globalThis.document?.addEventListener('pointermove', note, {capture: true});

export const drags: Drags = {
  // They would take every drag, also that of a slider that lies on them.
  turnPages: false,
  rowStart: 20,
  // The gesture reports the speed of the last movement, however long ago that was.
  releaseSpeed: reported => (performance.now() - movedAt < REST_MS ? reported : 0),
  keepFromPage,
};
