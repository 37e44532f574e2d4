import {useContext, useMemo} from 'react';
import {DeviceConfigContext} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {useUartLink} from '@/shared/ble';
import {createBluetoothLink} from './bluetooth-link';
import {type CloudCommands, createCloudLink} from './cloud-link';
import {createGatewayLink} from './gateway-link';
import type {Link} from './link';

type LinkedDevice = Pick<LocalDevice, 'id' | 'macAddress' | 'model' | 'pairToken' | 'isManagedByGateway'>;

type Options = {
  /** The appliance's home page connects when it opens, tells when that fails, and disconnects when it goes. */
  isHome?: boolean;
  /** For families with models that have a Wi-Fi connection of their own. */
  cloudCommands?: CloudCommands;
};

/**
 * The link to an appliance: through its gateway if it has one, through the cloud for a Wi-Fi model, else over Bluetooth.
 * The pages above the home page share its connection.
 */
export const useLink = (device: LinkedDevice, {isHome = false, cloudCommands}: Options = {}): Link => {
  const {id, model, isManagedByGateway} = device;
  const {commandsByDevices, infoByDevices} = useContext(DeviceConfigContext);
  const commands = commandsByDevices?.[model];
  const viaCloud = infoByDevices?.[model]?.protocol === 'WIFI' ? cloudCommands : undefined;
  const isConnected = !isManagedByGateway && !viaCloud;
  const {state, sendCommand, reconnect, keep} = useUartLink(device, {isHome: isHome && isConnected});
  return useMemo(() => {
    if (isManagedByGateway) return createGatewayLink(id);
    if (viaCloud) return createCloudLink(id, viaCloud);
    return createBluetoothLink(id, {state, sendCommand, reconnect, keep}, commands);
  }, [isManagedByGateway, viaCloud, id, state, sendCommand, reconnect, keep, commands]);
};
