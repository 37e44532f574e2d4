import {Snack, type SnackOptions} from './snack';

/** Makes a handler, such as a failure's, that shows an error message. */
export const say = (message: string, options?: Pick<SnackOptions, 'hideAfterInteraction'>) => () =>
  Snack.error({message, ...options});
