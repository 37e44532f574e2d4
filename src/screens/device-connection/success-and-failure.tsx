/*
 * Joins the end pages of pairing to analytics, so that each way of connecting reports the same
 * events. Where a retry or the next step leads depends on the way taken, so the caller passes it
 * in; only the way to support is fixed here.
 */
import {ConnectDeviceFailed} from '@/pages/connect-device-failed';
import {ConnectDeviceSuccess} from '@/pages/connect-device-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

// How connecting an appliance ends, whichever way it went.

export const ConnectDeviceFailedConnector = ({onConnectionRetry}: {onConnectionRetry: () => void}) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceNotConnected'});
  const {to} = useMove();
  return (
    <ConnectDeviceFailed
      onConnectionRetry={onConnectionRetry}
      onSupportClick={() => to('settings', {screen: 'support'})}
    />
  );
};

export const ConnectDeviceSuccessConnector = ({onContinue}: {onContinue: () => void}) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceConnected'});
  return <ConnectDeviceSuccess onContinue={onContinue} />;
};
