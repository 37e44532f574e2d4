/*
 * Lists the appliances found nearby, leaving out those the user already has. The catalogue's model
 * names steer the search, and a pressed row becomes a selection with a single model, which the
 * instructions page then receives.
 */
import {useEffect, useMemo} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {useDevices} from '@/entities/device';
import {ConnectDeviceNearList} from '@/pages/connect-device-near-list';
import {useNearDevices} from '@/shared/ble';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useScanningMove} from '../use-adding-move';
import {mapDeviceToNearDevice} from './found-devices';

export const ConnectDeviceNearListScreen = () => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'addDeviceNear'});
  const {to, back} = useScanningMove();
  const infoByModel = useDeviceInfoMapper();
  const own = useDevices();
  // The two lists are memoized, so the hook gets the same arrays until the catalogue or the user's
  // devices change.
  const {devices, isSearching, fastScan, refresh} = useNearDevices({
    deviceNames: useMemo(() => Object.keys(infoByModel ?? {}), [infoByModel]),
    deviceIdsToExclude: useMemo(() => own.map(({macAddress}) => macAddress), [own]),
  });

  // Without the names of the models every headphone would count.
  useEffect(() => {
    if (infoByModel) fastScan();
  }, [infoByModel, fastScan]);

  // Nameless peripherals are dropped, since the model is derived from the name.
  const rows = mapDeviceToNearDevice(infoByModel, devices?.filter(({name}) => name) ?? []);
  // Sorted as a copy, which puts appliances of one type together.
  return (
    <ConnectDeviceNearList
      isLoading={isSearching}
      devices={[...rows].sort((a, b) => a.type.localeCompare(b.type))}
      onRefresh={refresh}
      onDevicePress={({deviceName, deviceModel, type}) =>
        to('connectDeviceInstructions', {deviceName, deviceModels: [deviceModel], deviceType: type})
      }
      onBackPress={back}
    />
  );
};
