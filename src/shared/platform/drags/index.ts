import type {Drags} from './types';

export const drags: Drags = {
  turnPages: true,
  releaseSpeed: reported => {
    'worklet';
    return reported;
  },
};
