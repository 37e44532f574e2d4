import {useContext, useMemo} from 'react';
import {DeviceConfigContext} from '@/entities/catalogue';
import type {LocalDevice} from '@/entities/device';
import {useBluetoothLink} from '@/shared/ble';
import {createBluetoothLink} from './bluetooth-link';
import {createGatewayLink} from './gateway-link';
import type {Link} from './link';

type LinkedDevice = Pick<LocalDevice, 'id' | 'macAddress' | 'model' | 'pairToken' | 'isManagedByGateway'>;

/**
 * The link to an appliance, over Bluetooth or through the gateway. The appliance's home page says `isHome`: it connects
 * when it opens, tells when that fails, and disconnects when it goes. The pages above it share its connection.
 */
export const useLink = (device: LinkedDevice, {isHome = false} = {}): Link => {
  const {id, model, isManagedByGateway} = device;
  const commands = useContext(DeviceConfigContext).commandsByDevices?.[model];
  const {state, sendCommand, reconnect} = useBluetoothLink(device, {isHome: isHome && !isManagedByGateway});
  return useMemo(
    () =>
      isManagedByGateway
        ? createGatewayLink(id)
        : createBluetoothLink({state, sendCommand, reconnect}, commands),
    [isManagedByGateway, id, state, sendCommand, reconnect, commands],
  );
};
