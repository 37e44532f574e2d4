/*
 * Lists the user's own devices for sharing. Pressing one opens its users screen with the id and
 * name, while adding a device replaces the stack with the connection screens. The wait state is
 * also told whether there are devices to show already.
 */
import {useGetDevices, useOwnDevices} from '@/entities/device';
import {ShareDeviceList} from '@/pages/share-device-list';
import {useWait} from '@/shared/api/query';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderTitle} from '@/shared/ui/stack';

export const ShareDeviceListScreen = () => {
  const {to, replaceStack} = useMove<SettingsRoutes>();
  const devices = useOwnDevices();
  // Blank while there are no devices, whether they are still loading or there are none.
  useHeaderTitle(devices.length > 0 ? 'Доступные устройства' : '');
  return (
    <ShareDeviceList
      {...useWait(useGetDevices(), devices.length > 0)}
      devices={devices}
      onDevicePress={(deviceId, deviceName) => to('shareDeviceUsers', {deviceId, deviceName})}
      onDeviceAddPress={() => replaceStack('deviceConnection', {screen: 'connectDeviceList'})}
    />
  );
};
