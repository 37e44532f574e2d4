/*
 * The first page of a device's settings. It gathers what is known of the device from the
 * catalogue, the coffee maker's functions and a remote toggle, and availableSettings turns that
 * into flags for the rows. Most rows open another settings screen; time synchronization and
 * removal are carried out from here through their own hooks.
 */
import {useGetDeviceInfoMapper} from '@/entities/catalogue';
import {useCoffeeMakerFunctions} from '@/entities/coffee-maker';
import type {LocalDevice} from '@/entities/device';
import {deviceSettingsMap} from '@/entities/device-family';
import {useFeatureToggle} from '@/entities/remote-config';
import {DeviceSettings} from '@/pages/device-settings';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import {deviceScreen} from '@/widgets/device-screen';
import {availableSettings} from './available-settings';
import type {DeviceSettingsRoutes} from './routes';
import {useRemoveDevice} from './use-remove-device';
import {useSyncTime} from './use-sync-time';

const DeviceSettingsConnector = ({device}: {device: LocalDevice}) => {
  const {name, model, type} = device;
  // A model the catalogue lacks, or a mapper that isn't there yet, leaves both undefined. The page
  // still works, but without the update row, which needs the protocol to be 'WIFI'.
  const {shortName, protocol} = useGetDeviceInfoMapper()?.[model] ?? {};
  const {isCoffeeMakerTimeSynchronizationAvailable: hasClock} = useCoffeeMakerFunctions({model});
  // The toggles come back as an array, one value for each requested name, hence the brackets.
  const [isUpdateOpen] = useFeatureToggle(['is_software_update_available']);
  const {syncTime} = useSyncTime({device});
  const {remove, isRemoving} = useRemoveDevice(device);
  const {to} = useMove<DeviceSettingsRoutes>();
  useTrackScreenView({
    screenClass: 'devices',
    screen: deviceSettingsMap[type],
    params: {model: shortName, bleID: model},
  });
  // The spread flags only decide which rows are offered. A Wi-Fi kettle with the toggle on gets
  // history and update beside name and room. The handlers are passed for every row regardless.
  return (
    <DeviceSettings
      {...availableSettings(device, {protocol, isUpdateOpen, hasClock})}
      deviceName={name}
      isRemoving={isRemoving}
      onDeviceNamePress={() => to('deviceRename')}
      onPlacingManagmentPress={() => to('deviceRoomUpdate')}
      onDeviceSchedulePress={() => to('deviceScheduleList')}
      onDeviceStartTimerPress={() => to('deviceStartTimer')}
      onDeviceStopTimerPress={() => to('deviceStopTimer')}
      onDeviceResetFilterPress={() => to('deviceResetFilter')}
      onLightingManagmentPress={() => to('deviceLight')}
      onHistoryPress={() => to('deviceHistory')}
      onDocumentationPress={() => to('deviceDocumentation')}
      onSoftwareUpdatePress={() => to('deviceFirmwareUpdate')}
      onSyncTimePress={syncTime}
      onRemoveDevicePress={remove}
    />
  );
};

/**
 * deviceScreen supplies the device, so the connector can count on having one and needs no check of
 * its own.
 */
export const DeviceSettingsHomeScreen = deviceScreen(DeviceSettingsConnector);
