/*
 * Renames a device and confirms it on a second screen. The first passes the page the current name
 * and the names in use, and moves on only when useRenameDevice calls back; the second returns to
 * the first screen of the stack.
 */
import {useState} from 'react';
import {useDevice, useDevices} from '@/entities/device';
import {deviceNameMap, deviceNameSuccessMap} from '@/entities/device-family';
import {useRenameDevice} from '@/features/rename-device';
import {DeviceRename} from '@/pages/device-rename';
import {DeviceRenameSuccess} from '@/pages/device-rename-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {type Routes, useMove} from '@/shared/routes';
import type {DeviceSettingsRoutes} from './routes';

type OfDevice = Routes['deviceSettings'];

export const DeviceRenameScreen = ({deviceId, deviceType}: OfDevice) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceNameMap[deviceType]});
  const {to} = useMove<DeviceSettingsRoutes>();
  const {rename, isLoading} = useRenameDevice(deviceId);
  // Taken once, at the first render, and kept though the device's name in the list changes later.
  // The list of used names below puts this one in place of the device's own. An empty name gets
  // the fallback too, because of ||.
  const [deviceName] = useState(useDevice(deviceId)?.name || 'Неизвестное устройство');
  return (
    <DeviceRename
      deviceName={deviceName}
      // Once it is renamed, though the answer was lost, the new name is not taken by another.
      existedDevices={useDevices().map(({id, name}) => (id === deviceId ? deviceName : name))}
      isSendingData={isLoading}
      onSaveDeviceNamePress={name => rename(name, () => to('deviceRenameSuccess'))}
    />
  );
};

export const DeviceRenameSuccessScreen = ({deviceType}: OfDevice) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceNameSuccessMap[deviceType]});
  // toTop rather than a single step back, which would open the rename form again.
  return <DeviceRenameSuccess onDone={useMove().toTop} />;
};
