import {Snack, type SnackOptions} from '@/shared/lib/snack';

/** A failure handler that shows a message. */
export const say = (message: string, options?: Pick<SnackOptions, 'hideAfterInteraction'>) => () =>
  Snack.error({message, ...options});
