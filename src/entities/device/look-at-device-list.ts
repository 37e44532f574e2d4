import {deviceApi} from '@/shared/api';
import {queryClient} from '@/shared/api/query';
import {isKnownSo} from './device-model';
import {mapUsersDevicesToLocalDevices} from './local-device';
import {DEVICES_QUERY_KEYS} from './query-keys';

/**
 * For whoever comes back to the list: another phone may have changed it. The look is silent. Only a list that differs is
 * read again, and the catalogue with it, which is many times as large. Resolves with whether it is.
 */
export const lookAtDeviceList = async () => {
  const queryKey = DEVICES_QUERY_KEYS.list();
  if (queryClient.isFetching({queryKey})) return false;
  const hasBeenRead = queryClient.getQueryData(queryKey) !== undefined;
  if (hasBeenRead && (await isUnchanged())) return false;
  queryClient.invalidateQueries({queryKey}, {cancelRefetch: false});
  return true;
};

const isUnchanged = () =>
  deviceApi.getV1Devices().then(
    ({data}) => isKnownSo(mapUsersDevicesToLocalDevices(data.devices)),
    () => true, // nobody knows of a change
  );
