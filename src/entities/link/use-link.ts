import {useMemo} from 'react';
import {useDeviceCommands, useGetDeviceInfoMapper} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {useUartConnection} from '@/shared/ble';
import {createBluetoothLink} from './bluetooth-link';
import {createCloudLink} from './cloud-link';
import {createGatewayLink} from './gateway-link';
import type {Link} from './link';
import {remoteCommandsOf} from './remote-commands';

type LinkedDevice = Pick<
  LocalDevice,
  'id' | 'type' | 'macAddress' | 'model' | 'pairToken' | 'isManagedByGateway' | 'protocol'
>;

type Options = {
  /**
   * The appliance's control page connects when it opens, tells when that fails, and disconnects when it goes. While the app
   * is away, another phone may have the appliance.
   */
  isControlPage?: boolean;
  /** Over Bluetooth it stays connected while the app is away, too. */
  isKeptAway?: boolean;
};

/**
 * The link to an appliance: through its gateway if it has one, through the cloud for a Wi-Fi model, else over Bluetooth.
 * The further pages share the connection of the control page.
 */
export const useLink = (device: LinkedDevice, {isControlPage = false, isKeptAway}: Options = {}): Link => {
  const {id, type, model, isManagedByGateway} = device;
  const commands = useDeviceCommands({hardwareDeviceName: model});
  const protocol = useGetDeviceInfoMapper()?.[model]?.protocol ?? device.protocol;
  const remote = useMemo(() => {
    const {gateway, cloud} = remoteCommandsOf({type, model});
    if (isManagedByGateway) return createGatewayLink(id, gateway);
    return protocol === 'WIFI' && cloud ? createCloudLink(id, cloud) : null;
  }, [id, type, model, isManagedByGateway, protocol]);
  const {state, sendCommand, reconnect, keep} = useUartConnection(device, {
    isControlPage: isControlPage && !remote,
    isKeptAway,
  });
  return useMemo(
    () => remote ?? createBluetoothLink(id, {state, sendCommand, reconnect, keep}, commands),
    [remote, id, state, sendCommand, reconnect, keep, commands],
  );
};
