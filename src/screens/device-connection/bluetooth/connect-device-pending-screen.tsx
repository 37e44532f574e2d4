/*
 * Pairs with the chosen appliance and shows the outcome. pairToken drives the page: undefined
 * while pairing runs, null after a failure, a token after success. The token then goes into a new
 * device that is passed on to the renaming page.
 */
import {useEffect, useState} from 'react';
import {ConnectDevicePending} from '@/pages/connect-device-pending';
import {type PairToken, pairAppliance} from '@/shared/ble';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {newDevice} from '../new-device';
import type {AddingRoutes} from '../routes';
import {ConnectDeviceFailedConnector, ConnectDeviceSuccessConnector} from '../success-and-failure';
import {useAddingMove} from '../use-adding-move';

type Props = AddingRoutes['connectDevicePending'];

export const ConnectDevicePendingScreen = ({deviceMacAddress, selectedDeviceModel, ...selection}: Props) => {
  const {to} = useAddingMove();
  /** Null once the pairing has failed. */
  const [pairToken, setPairToken] = useState<PairToken | null>();
  if (pairToken === undefined) {
    return (
      <ConnectDevicePendingConnector
        deviceMacAddress={deviceMacAddress}
        deviceModel={selectedDeviceModel}
        onEnd={setPairToken}
      />
    );
  }
  if (pairToken === null) {
    // `selection` no longer holds the address or the chosen model, so a retry goes back through
    // the instructions and a new scan.
    const retry = () => to('scanDevice', {screen: 'connectDeviceInstructions', params: selection});
    return <ConnectDeviceFailedConnector onConnectionRetry={retry} />;
  }
  const {deviceName, deviceType} = selection;
  const deviceModel = selectedDeviceModel;
  const device = newDevice({deviceMacAddress, deviceModel, deviceName, deviceType, pairToken});
  return <ConnectDeviceSuccessConnector onContinue={() => to('connectDeviceRename', device)} />;
};

type PendingProps = {
  deviceMacAddress: string;
  deviceModel: string;
  onEnd: (pairToken: PairToken | null) => void;
};

const ConnectDevicePendingConnector = ({deviceMacAddress, deviceModel, onEnd}: PendingProps) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceConnecting'});
  // Leaving the page aborts the pairing, and the check of the signal drops an answer that still
  // arrives afterwards. onEnd is a dependency, so it must keep its identity: a callback made anew
  // on each render would abort and restart the pairing. The state setter passed here is stable.
  useEffect(() => {
    const leaving = new AbortController();
    const {signal} = leaving;
    pairAppliance({macAddress: deviceMacAddress, model: deviceModel}, signal).then(
      token => signal.aborted || onEnd(token),
    );
    return () => leaving.abort();
  }, [deviceMacAddress, deviceModel, onEnd]);
  return <ConnectDevicePending />;
};
