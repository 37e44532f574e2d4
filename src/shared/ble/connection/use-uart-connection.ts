import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent, useMemo} from 'react';
import type {ReadPairToken} from '../pair-token';
import {uartOf} from '../uart';
import type {Address} from './appliance-connection';
import {connectionTo, keepForPage, tellFailure} from './connection-to';
import {createUartConnection} from './uart-connection';

type BluetoothAppliance = Address & {pairToken: ReadPairToken};

type Options = {
  isControlPage?: boolean;
  /** Also while the app is away, for an appliance that minds. */
  isKeptAway?: boolean;
};

/**
 * The connection to an appliance that takes framed commands, one for all its pages. Its control page keeps it while
 * it is mounted and the app in front; the further pages use it, and find it lost or never made when there is no control
 * page below.
 */
export const useUartConnection = (
  appliance: BluetoothAppliance,
  {isControlPage = false, isKeptAway = false}: Options = {},
) => {
  const plain = connectionTo(appliance);
  const connection = useMemo(() => createUartConnection(plain, uartOf), [plain]);
  const state = useUnit(connection.$state);
  const reconnect = useCallback(() => connection.connect().then(tellFailure), [connection]);
  const keep = useEffectEvent(() => connection.keep(appliance.pairToken));

  useEffect(() => {
    if (!isControlPage) return;
    return keepForPage({keep, connect: reconnect, connectAgain: connection.connect, isKeptAway});
  }, [isControlPage, isKeptAway, reconnect, connection]);

  return {state, sendCommand: connection.sendCommand, reconnect, keep: connection.keep};
};

/** For callers of their own, without a link: connects, and stays so while the component is mounted and the app in front. */
export const useUARTConnect = ({device}: {device: BluetoothAppliance}) =>
  useUartConnection(device, {isControlPage: true});
