import {useDeviceInfoMapper} from '@/entities/catalogue';
import {useDevices} from '@/entities/device';
import {ConnectDeviceRename} from '@/pages/connect-device-rename';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {DeviceRegistrationParams} from '../routes';
import {useAddingMove} from '../use-adding-move';

export const ConnectDeviceRenameScreen = ({deviceName: _, ...device}: DeviceRegistrationParams) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceName'});
  const {to} = useAddingMove();
  const info = useDeviceInfoMapper()?.[device.deviceModel];
  const names = useDevices().map(({name}) => name);
  return (
    <ConnectDeviceRename
      deviceName={info?.shortName ?? ''}
      existedDeviceNames={names}
      onSetName={deviceUserName => to('roomSelect', {...device, deviceUserName})}
    />
  );
};
