import {useEffect, useEffectEvent, useState} from 'react';
import {$tuyaAuth, findTuyaHome, TuyaSDK, useTuyaConnection} from '@/entities/tuya';
import {ConnectTuyaDeviceBlePairing} from '@/pages/connect-tuya-device-ble-pairing';
import {ConnectTuyaDevicePairing} from '@/pages/connect-tuya-device-pairing';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {deviceInfo} from '@/shared/platform/device';
import {newDevice} from '../new-device';
import type {AddingRoutes, DeviceRegistrationParams, TuyaSelection} from '../routes';
import {ConnectDeviceFailedConnector, ConnectDeviceSuccessConnector} from '../success-and-failure';
import {useAddingMove} from '../use-adding-move';

/** In seconds. */
const CONNECTION_TIMEOUT = 120;

/** Through the appliance's own network, which the phone has joined. */
export const ConnectTuyaDevicePairingScreen = (selection: TuyaSelection) => {
  const {ssid, password, token} = useTuyaConnection();
  const goOn = usePairing(selection, 'connectTuyaDeviceFailed', async () => {
    if (!ssid || !password || !token) throw noNetwork;
    const time = CONNECTION_TIMEOUT;
    // The platform wants this type here too.
    return TuyaSDK.activator.startConfigWiFi({ssid, password, token, time, type: 'TY_EZ'});
  });
  return goOn ? <ConnectDeviceSuccessConnector onContinue={goOn} /> : <ConnectTuyaDevicePairing />;
};

/** Over Bluetooth; an appliance with Wi-Fi is handed the home network on the way. */
export const ConnectTuyaDeviceBlePairingScreen = ({
  deviceMacAddress,
  tuyaDualModeActivatorDeviceId: devId,
  ...selection
}: AddingRoutes['connectTuyaDeviceBlePairing']) => {
  const {ssid, password, token} = useTuyaConnection();

  const activate = async () => {
    await findTuyaHome(); // with a slow cloud it may still be under way
    const homeId = $tuyaAuth.getState().homeId ?? 0;
    if (selection.protocolType === 'TY_BL') {
      return TuyaSDK.activator.initBluetoothSingleModeActivator({devId, homeId});
    }
    if (!ssid || !password || !token) throw noNetwork;
    return TuyaSDK.activator.initBluetoothDualModeActivator({ssid, password, devId, homeId});
  };

  const goOn = usePairing(selection, 'connectTuyaDeviceBleFailed', async () => {
    const paired = await activate();
    // An iPhone's scan doesn't tell the address.
    return {...paired, mac: deviceInfo.os === 'ios' ? paired.mac : deviceMacAddress};
  });
  return goOn ? <ConnectDeviceSuccessConnector onContinue={goOn} /> : <ConnectTuyaDeviceBlePairing />;
};

/** The app was started anew since the network was asked for: the way back leads there. */
const noNetwork = new Error('The home network is not known');

const START_MS = 200;

/**
 * Pairs once, when the page is there, and goes on to the name, or to the page that offers another try. Whoever comes back
 * from the name has the appliance still paired: what is returned then leads there again.
 */
const usePairing = (
  selection: TuyaSelection,
  failed: 'connectTuyaDeviceFailed' | 'connectTuyaDeviceBleFailed',
  pair: () => Promise<{devId: string; mac?: string}>,
) => {
  const {to, instead} = useAddingMove();
  const whenOnTop = useWhenOnTop();
  const [paired, setPaired] = useState<DeviceRegistrationParams>();
  const run = useEffectEvent(async () => {
    const {deviceModels, deviceName, deviceType} = selection;
    const [deviceModel = ''] = deviceModels;
    try {
      const {devId: wiFiDeviceId, mac: deviceMacAddress = ''} = await pair();
      const device = newDevice({deviceMacAddress, wiFiDeviceId, deviceModel, deviceName, deviceType});
      whenOnTop(() => {
        to('connectDeviceRename', device);
        setPaired(device);
      });
    } catch {
      whenOnTop(() => instead(failed, selection));
    }
  });
  useEffect(() => {
    const start = setTimeout(run, START_MS);
    return () => clearTimeout(start);
  }, []);
  return paired && (() => to('connectDeviceRename', paired));
};

/** The next try begins with the network, which may have been the reason. */
export const ConnectTuyaDeviceFailedScreen = (selection: TuyaSelection) => {
  const {to} = useAddingMove();
  const retry = () => to('scanDevice', {screen: 'connectTuyaDeviceCredentials', params: selection});
  return <ConnectDeviceFailedConnector onConnectionRetry={retry} />;
};

export const ConnectTuyaDeviceSuccessScreen = (paired: AddingRoutes['connectTuyaDeviceSuccess']) => {
  const {to} = useAddingMove();
  const noBroker = {mqttUserName: '', mqttPassword: ''};
  return (
    <ConnectDeviceSuccessConnector
      onContinue={() => to('connectWiFiDeviceSuccess', {...paired, ...noBroker})}
    />
  );
};
