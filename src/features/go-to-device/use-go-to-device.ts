import {DEVICES_QUERY_KEYS, DeviceModel} from '@/entities/device';
import {families, isDeviceCategory} from '@/entities/device-family';
import type {DeviceCategoryEnum} from '@/shared/api';
import {queryClient} from '@/shared/api/query';
import {presentId} from '@/shared/lib/appliance-ids';
import {useHandler} from '@/shared/lib/handlers';
import {thisSession} from '@/shared/lib/store';
import {useMove} from '@/shared/routes';

/**
 * Opens the control page of the device that a notification is about, whatever category that names, or the main screen if
 * it has gone. A page that may be left while the device is looked for says by `whenMeant` whether it still leads there.
 */
export const useGoToDevice = (whenMeant = (go: () => void) => go()) => {
  const move = useMove();
  return useHandler(async (category: DeviceCategoryEnum, deviceId: string) => {
    const session = thisSession();
    // Right after the sign-in the list is still on its way, and a device that came since is not in it yet.
    if (!listed(deviceId)) await readList();
    if (session.isOver()) return;
    const device = listed(deviceId);
    const {route} = families[isDeviceCategory(device?.type) ? device.type : category];
    whenMeant(() =>
      device
        ? move.to(route, {deviceId: device.id, deviceModel: '', screen: `${route}Home`})
        : move.to('main'),
    );
  });
};

const listed = (deviceId: string) =>
  DeviceModel.$devicesStore.getState().find(({id}) => id === presentId(deviceId));

const readList = () =>
  queryClient.refetchQueries({queryKey: DEVICES_QUERY_KEYS.list()}, {cancelRefetch: false});
