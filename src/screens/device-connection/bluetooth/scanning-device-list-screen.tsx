/*
 * Scans for the selected models and lists what was found, without the appliances the user already
 * has. The result is also written to scannedDeviceModel for the registration. A pressed row starts
 * the pairing; an empty result offers a way back to the instructions.
 */
import {useEffect, useMemo} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {mapBLEDevicesToLocalDevices, scannedDeviceModel, useDevices} from '@/entities/device';
import {ScanningDeviceList} from '@/pages/scanning-device-list';
import {useNearDevices} from '@/shared/ble';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {SearchingPage} from '@/widgets/device-setup';
import type {DeviceSelectionParams} from '../routes';
import {useScanningMove} from '../use-adding-move';
import {addressOf, mapToFoundDevice, modelOf} from './found-devices';
import {ScanningNotFoundConnector} from './scanning-not-found-connector';

export const ScanningDeviceListScreen = (selection: DeviceSelectionParams) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'devicesFoundList'});
  const {deviceModels, deviceType, deviceName} = selection;
  const {to} = useScanningMove();
  const infoByModel = useDeviceInfoMapper();
  const own = useDevices();
  const {devices, isSearching, fastScan} = useNearDevices({deviceNames: deviceModels});
  // `void` keeps the effect from returning fastScan's result, which React would take for a cleanup
  // function.
  useEffect(() => void fastScan(), [fastScan]);

  // Memoized because the effect below depends on `found`: a new array on each render would update
  // the store each time.
  const found = useMemo(() => {
    const known = new Set(own.map(({macAddress}) => macAddress));
    return devices?.filter(peripheral => !known.has(addressOf(peripheral))) ?? [];
  }, [devices, own]);

  // The registration finds there what the appliance has advertised.
  useEffect(() => {
    scannedDeviceModel.updateLocalDevices(mapBLEDevicesToLocalDevices(found, deviceType, deviceName));
  }, [found, deviceType, deviceName]);

  // Checked before the empty list, or "not found" would show while the search still runs.
  if (isSearching) return <SearchingPage />;
  if (found.length === 0) {
    return <ScanningNotFoundConnector onConnectionRetry={() => to('connectDeviceInstructions', selection)} />;
  }
  // modelOf is applied on press because a nameless peripheral gets the first selected model as it
  // stands. The selection travels along so that a failed pairing can be retried.
  return (
    <ScanningDeviceList
      devices={found.map(mapToFoundDevice({deviceModels, deviceName, infoByModel}))}
      onPress={({macAddress, deviceModel}) =>
        to('connectDevicePending', {
          ...selection,
          deviceMacAddress: macAddress,
          selectedDeviceModel: modelOf(deviceModel),
        })
      }
    />
  );
};
