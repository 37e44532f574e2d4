import type {Drags} from './types';

export const drags: Drags = {
  turnPages: true,
  // The list scrolls as soon as the finger is 8 higher or lower, and a thumb seldom moves quite level.
  rowStart: 10,
  releaseSpeed: reported => {
    'worklet';
    return reported;
  },
};
