import {DEVICES_QUERY_KEYS} from '@/entities/device';
import {isHttpClientErrorGuard} from '@/shared/api';
import {queryClient} from '@/shared/api/query';
import {throttle} from '@/shared/lib/rate-limit';

/**
 * What comes of a command that the cloud did not take: nothing. It refuses them for a device that the account has no
 * longer, since its owner has taken it back: the list then shows that, and the pages of the device go.
 */
export const noAnswer = (error: unknown) => {
  const status = isHttpClientErrorGuard(error) ? error.response?.status : undefined;
  if (status === 403 || status === 404) readListAgain();
  return null;
};

const readListAgain = throttle(
  () => void queryClient.invalidateQueries({queryKey: DEVICES_QUERY_KEYS.list()}),
  30_000,
);
