import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent, useMemo} from 'react';
import type {ReadPairToken} from '../pair-token';
import {uartOf} from '../uart';
import type {Address} from './link';
import {linkTo, tellFailure} from './link-to';
import {createUartLink} from './uart-link';

export type BluetoothAppliance = Address & {pairToken: ReadPairToken};

/**
 * The link to an appliance that takes framed commands, one for all its pages. Its control page keeps the connection as
 * long as it is mounted; the further pages use it, and find it lost or never made when there is no control page below.
 */
export const useUartLink = (appliance: BluetoothAppliance, {isControlPage = false} = {}) => {
  const connection = linkTo(appliance);
  const link = useMemo(() => createUartLink(connection, uartOf), [connection]);
  const state = useUnit(link.$state);
  const reconnect = useCallback(() => link.connect().then(tellFailure), [link]);
  const enter = useEffectEvent(() => link.keep(appliance.pairToken));

  useEffect(() => {
    if (!isControlPage) return;
    const leave = enter();
    reconnect();
    return leave;
  }, [isControlPage, reconnect]);

  return {state, sendCommand: link.sendCommand, reconnect, keep: link.keep};
};

/** The link of an appliance's control page. */
export const useUARTConnect = ({device}: {device: BluetoothAppliance}) =>
  useUartLink(device, {isControlPage: true});
