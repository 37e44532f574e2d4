import type {BackButton} from './types';

export const backButton: BackButton = {
  // The navigation hears the phone's button by itself.
  follow: () => () => undefined,
};
