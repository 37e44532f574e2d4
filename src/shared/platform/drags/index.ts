import type {Drags} from './types';

export const drags: Drags = {
  turnPages: true,
  useReleaseSpeed: () => asReported,
};

const asReported = (speed: number) => {
  'worklet';
  return speed;
};
