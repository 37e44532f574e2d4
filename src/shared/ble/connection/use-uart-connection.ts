import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent, useMemo} from 'react';
import type {ReadPairToken} from '../pair-token';
import {uartOf} from '../uart';
import type {Address} from './appliance-connection';
import {connectionTo, tellFailure} from './connection-to';
import {createUartConnection} from './uart-connection';

type BluetoothAppliance = Address & {pairToken: ReadPairToken};

/**
 * The connection to an appliance that takes framed commands, one for all its pages. Its control page keeps it as long as
 * it is mounted; the further pages use it, and find it lost or never made when there is no control page below.
 */
export const useUartConnection = (appliance: BluetoothAppliance, {isControlPage = false} = {}) => {
  const plain = connectionTo(appliance);
  const connection = useMemo(() => createUartConnection(plain, uartOf), [plain]);
  const state = useUnit(connection.$state);
  const reconnect = useCallback(() => connection.connect().then(tellFailure), [connection]);
  const enter = useEffectEvent(() => connection.keep(appliance.pairToken));

  useEffect(() => {
    if (!isControlPage) return;
    const leave = enter();
    reconnect();
    return leave;
  }, [isControlPage, reconnect]);

  return {state, sendCommand: connection.sendCommand, reconnect, keep: connection.keep};
};

/** For callers of their own, without a link: connects, and stays so as long as the component is mounted. */
export const useUARTConnect = ({device}: {device: BluetoothAppliance}) =>
  useUartConnection(device, {isControlPage: true});
