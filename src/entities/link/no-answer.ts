import {readDeviceListAgain} from '@/entities/device';
import {isHttpClientErrorGuard} from '@/shared/api';

/**
 * What comes of a command that the cloud did not take: nothing. It refuses them for a device that the account has no
 * longer, since its owner has taken it back: the list then shows that, and the pages of the device go.
 */
export const noAnswer = (error: unknown) => {
  const status = isHttpClientErrorGuard(error) ? error.response?.status : undefined;
  if (status === 403 || status === 404) readDeviceListAgain();
  return null;
};
