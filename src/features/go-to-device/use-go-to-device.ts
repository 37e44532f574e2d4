import {DEVICES_QUERY_KEYS, DeviceModel} from '@/entities/device';
import {families} from '@/entities/device-family';
import type {DeviceCategoryEnum} from '@/shared/api';
import {queryClient} from '@/shared/api/query';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';

/** Opens the device that a notification is about, or the main screen when the account doesn't have it. */
export const useGoToDevice = () => {
  const move = useMove();
  return useHandler(async (category: DeviceCategoryEnum, deviceId: string) => {
    // Right after the sign-in the list is still on its way, and a device that came since is not in it yet.
    if (!isListed(deviceId)) await readList();
    if (isListed(deviceId)) move.to(families[category].route, {deviceId, deviceModel: ''});
    else move.to('main');
  });
};

const isListed = (deviceId: string) => DeviceModel.$deviceIds.getState().includes(deviceId);

const readList = () =>
  queryClient.refetchQueries({queryKey: DEVICES_QUERY_KEYS.list()}, {cancelRefetch: false});
