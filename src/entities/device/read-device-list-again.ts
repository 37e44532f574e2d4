import {queryClient} from '@/shared/api/query';
import {throttle} from '@/shared/lib/rate-limit';
import {DEVICES_QUERY_KEYS} from './query-keys';

/** When a device has refused something: another phone, or its owner, may have taken it out of the account. */
export const readDeviceListAgain = throttle(
  () => void queryClient.invalidateQueries({queryKey: DEVICES_QUERY_KEYS.list()}),
  30_000,
);
