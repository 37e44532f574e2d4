import {DEVICES_QUERY_KEYS, DeviceModel} from '@/entities/device';
import {families, isDeviceCategory} from '@/entities/device-family';
import type {DeviceCategoryEnum} from '@/shared/api';
import {queryClient} from '@/shared/api/query';
import {useHandler} from '@/shared/lib/handlers';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {useMove} from '@/shared/routes';

/** Opens the device that a notification is about, whatever category that names, or the main screen if it has gone. */
export const useGoToDevice = () => {
  const move = useMove();
  const whenOnTop = useWhenOnTop();
  return useHandler(async (category: DeviceCategoryEnum, deviceId: string) => {
    // Right after the sign-in the list is still on its way, and a device that came since is not in it yet.
    if (!listed(deviceId)) await readList();
    const device = listed(deviceId);
    const type = isDeviceCategory(device?.type) ? device.type : category;
    whenOnTop(() => (device ? move.to(families[type].route, {deviceId, deviceModel: ''}) : move.to('main')));
  });
};

const listed = (deviceId: string) => DeviceModel.$devicesStore.getState().find(({id}) => id === deviceId);

const readList = () =>
  queryClient.refetchQueries({queryKey: DEVICES_QUERY_KEYS.list()}, {cancelRefetch: false});
