import {readDeviceListAgain} from '@/entities/device';
import {hasStatus} from '@/shared/api';

/**
 * What comes of a command that the cloud did not take: nothing. It refuses them for a device that the account has no
 * longer, since its owner has taken it back: the list then shows that, and the pages of the device go.
 */
export const noAnswer = (error: unknown) => {
  if (hasStatus(error, 403, 404)) readDeviceListAgain();
  return null;
};
