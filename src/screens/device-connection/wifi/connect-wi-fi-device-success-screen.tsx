/*
 * Reports a finished Wi-Fi connection and, on continuing, turns the route's parameters into a new
 * device for the rename screen.
 */
import {ConnectDeviceSuccessWifi} from '@/pages/connect-device-success-wifi';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {newDevice} from '../new-device';
import type {AddingRoutes} from '../routes';
import {useAddingMove} from '../use-adding-move';

/**
 * Only the first model counts; the scanning screen passes a list of one, the model reported by the
 * appliance that connected.
 */
export const ConnectWiFiDeviceSuccessScreen = ({
  deviceId,
  deviceModels: [deviceModel = ''],
  deviceName,
  deviceType,
  mqttUserName,
  mqttPassword,
}: AddingRoutes['connectWiFiDeviceSuccess']) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceConnected'});
  const {to} = useAddingMove();
  const device = {wiFiDeviceId: deviceId, deviceModel, deviceName, deviceType, mqttUserName, mqttPassword};
  return <ConnectDeviceSuccessWifi onContinue={() => to('connectDeviceRename', newDevice(device))} />;
};
