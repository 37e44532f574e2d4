/*
 * Connects the shared end pages of pairing to the Tuya routes: a failure leads back to the network
 * form with the same selection, a success on to the common Wi-Fi success route.
 */
import type {AddingRoutes, TuyaSelection} from '../routes';
import {ConnectDeviceFailedConnector, ConnectDeviceSuccessConnector} from '../success-and-failure';
import {useAddingMove} from '../use-adding-move';

/** The next try begins with the network, which may have been the reason. */
export const ConnectTuyaDeviceFailedScreen = (selection: TuyaSelection) => {
  const {to} = useAddingMove();
  const retry = () => to('scanDevice', {screen: 'connectTuyaDeviceCredentials', params: selection});
  return <ConnectDeviceFailedConnector onConnectionRetry={retry} />;
};

export const ConnectTuyaDeviceSuccessScreen = (paired: AddingRoutes['connectTuyaDeviceSuccess']) => {
  const {to} = useAddingMove();
  // That route requires both broker fields, while the Tuya params hold only a device id, so they
  // are filled with empty strings.
  const noBroker = {mqttUserName: '', mqttPassword: ''};
  return (
    <ConnectDeviceSuccessConnector
      onContinue={() => to('connectWiFiDeviceSuccess', {...paired, ...noBroker})}
    />
  );
};
