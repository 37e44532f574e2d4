/*
 * Asks for the name of the device and sends it, with the other registration params, to the choice
 * of a room. The field starts with the name of a device already listed, then with the catalogue's
 * short name.
 */
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {type LocalDevice, useDevices, useTakenNames} from '@/entities/device';
import {ConnectDeviceRename} from '@/pages/connect-device-rename';
import {useTrackScreenView} from '@/shared/lib/analytics';
import type {DeviceRegistrationParams} from '../routes';
import {useAddingMove} from '../use-adding-move';

/**
 * deviceName is taken out here so that it doesn't travel on to roomSelect.
 */
export const ConnectDeviceRenameScreen = ({deviceName: _, ...device}: DeviceRegistrationParams) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceName'});
  const {to} = useAddingMove();
  const info = useDeviceInfoMapper()?.[device.deviceModel];
  // With ||, an empty wiFiDeviceId falls back to the MAC address just as a missing one does.
  const isThis = ({hardwareId}: LocalDevice) =>
    hardwareId === (device.wiFiDeviceId || device.deviceMacAddress);
  const known = useDevices().find(isThis);
  return (
    <ConnectDeviceRename
      deviceName={known?.name ?? info?.shortName ?? ''}
      existedDeviceNames={useTakenNames(isThis)}
      onSetName={deviceUserName => to('roomSelect', {...device, deviceUserName})}
    />
  );
};
