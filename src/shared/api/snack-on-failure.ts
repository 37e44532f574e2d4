import {Snack, untilTouched} from '@/shared/lib/snack';
import {apiErrorGuard} from './error-guard';

/** What the cloud answers to a request that it does not accept. */
const REFUSALS = [400, 403, 404, 422];

/** The failure callback of a request that has one thing to say. Other failures show what they show everywhere. */
export const snackOnFailure = (message: string, statuses = REFUSALS) => {
  const show = () => Snack.error({message, ...untilTouched});
  return apiErrorGuard(Object.fromEntries(statuses.map(status => [status, show])));
};
