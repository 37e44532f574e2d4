import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent} from 'react';
import type {Address} from './link';
import {linkTo, tellFailure} from './link-to';

type Options = {
  /** After the person has been told that the appliance can't be connected. */
  onFail?: () => void;
};

/**
 * The connection of a page that speaks to a scale or a robot by a GATT service of its own. The page connects once when
 * it opens, again when somebody asks for it, and disconnects when it goes:
 *
 *     const {peripheral, isConnecting, reconnect} = useGattLink(device);
 *     const {deviceStatus, sendCommand} = useGattWiper(peripheral);
 */
export const useGattLink = (appliance: Address, {onFail}: Options = {}) => {
  const link = linkTo(appliance);
  const state = useUnit(link.$state);
  const fail = useEffectEvent(() => onFail?.());

  const reconnect = useCallback(async () => {
    const outcome = await link.connect();
    tellFailure(outcome);
    return outcome;
  }, [link]);

  useEffect(() => {
    const leave = link.keep();
    reconnect().then(outcome => outcome === 'lost' && fail());
    return leave;
  }, [link, reconnect]);

  return {
    /** Null before it is connected, and once it is lost. */
    peripheral: state === 'ready' ? link.peripheral() : null,
    isConnecting: state === 'searching' || state === 'connecting',
    reconnect,
    /** Before the page goes, for one that has read all it wants. */
    close: link.close,
  };
};
