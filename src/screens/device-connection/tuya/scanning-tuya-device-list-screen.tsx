/*
 * Searches for Tuya appliances of the chosen models and lists those that the account doesn't have
 * yet. A scan runs when the page opens; the result is either the list or the page that offers
 * another try. Pressing an entry passes the selection on, together with the address and the id
 * that pairing needs.
 */
import {useEffect, useState} from 'react';
import {useDeviceInfoMapper} from '@/entities/catalogue';
import {useDevices} from '@/entities/device';
import {useTuyaDeviceScan} from '@/entities/tuya';
import {type FoundDevice, ScanningDeviceList} from '@/pages/scanning-device-list';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {SearchingPage} from '@/widgets/device-setup';
import {nameOfKind, ScanningNotFoundConnector} from '../bluetooth';
import type {TuyaSelection} from '../routes';
import {useScanningMove} from '../use-adding-move';

export const ScanningTuyaDeviceListScreen = (selection: TuyaSelection) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'devicesFoundList'});
  const {deviceModels, deviceName} = selection;
  const {to} = useScanningMove();
  const infoByModel = useDeviceInfoMapper();
  const own = useDevices();
  const {devices, fastScan} = useTuyaDeviceScan(deviceModels);
  // True from the start, or the page for an empty result would flash up before the scan has begun.
  const [isSearching, setIsSearching] = useState(true);

  useEffect(() => {
    // The catch stands before the `then`, so a failed scan ends the search too and doesn't leave
    // the page searching forever.
    fastScan()
      .catch(() => undefined) // nobody was found
      .then(() => setIsSearching(false));
  }, [fastScan]);

  // Appliances already in the account are dropped by their address. If nothing else is near, the
  // result counts as not found.
  const found = devices
    .filter(({macAddress}) => !own.some(device => device.macAddress === macAddress))
    .map(({macAddress, deviceModel: productId, model: uuid}): FoundDevice => {
      // `||` rather than `??`, so that an empty product id falls back as well: an empty id with
      // models ['AIR-1'] gives 'AIR-1', and with no models an empty string.
      const deviceModel = productId || (deviceModels[0] ?? '');
      return {
        macAddress,
        deviceModel,
        name: nameOfKind(infoByModel, deviceModel),
        model: deviceName,
        tuyaDualModeActivatorDeviceId: uuid,
      };
    });

  // Appliances found during the scan stay hidden until it ends.
  if (isSearching) return <SearchingPage />;
  if (found.length === 0) {
    const retry = () => to('connectTuyaDeviceBLEInstructions', selection);
    return <ScanningNotFoundConnector onConnectionRetry={retry} />;
  }
  return (
    <ScanningDeviceList
      devices={found}
      onPress={({macAddress, tuyaDualModeActivatorDeviceId}) =>
        to('connectTuyaDeviceBlePairing', {
          ...selection,
          deviceMacAddress: macAddress,
          tuyaDualModeActivatorDeviceId,
        })
      }
    />
  );
};
