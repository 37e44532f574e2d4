import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent} from 'react';
import {type Address, isConnecting} from './appliance-connection';
import {connectionTo, keepForPage, tellFailure} from './connection-to';

type Options = {
  /** Also while the app is away: whoever steps on a scale has put the phone down. */
  isKeptAway?: boolean;
  /** After the person has been told that the appliance can't be connected. */
  onFail?: () => void;
};

/**
 * The connection of a page that speaks to a scale or a robot by a GATT service of its own. The page connects
 * when it opens, again when the app comes back or somebody asks for it, and disconnects when it goes:
 *
 *     const {peripheral, isConnecting, reconnect} = useGattConnection(device);
 *     const {deviceStatus, sendCommand} = useGattWiper(peripheral);
 */
export const useGattConnection = (appliance: Address, {isKeptAway, onFail}: Options = {}) => {
  const connection = connectionTo(appliance);
  const state = useUnit(connection.$state);
  const fail = useEffectEvent(() => onFail?.());

  const reconnect = useCallback(async () => {
    const result = await connection.connect();
    tellFailure(result);
    return result;
  }, [connection]);

  useEffect(() => {
    const connect = () => reconnect().then(result => result === 'lost' && fail());
    return keepForPage({keep: connection.keep, connect, connectAgain: connection.connect, isKeptAway});
  }, [connection, reconnect, isKeptAway]);

  return {
    /** Null before it is connected, and once it is lost. */
    peripheral: state === 'ready' ? connection.peripheral() : null,
    isConnecting: isConnecting({state}),
    reconnect,
    /** For an order, which is carried out even when the page has gone, or the app. */
    keep: connection.keep,
    /** Before the page goes, for one that has read all it wants. */
    close: connection.close,
  };
};
