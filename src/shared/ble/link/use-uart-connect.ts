import {useEffect, useEffectEvent, useState} from 'react';
import type {LinkState} from './uart-link';
import {type BluetoothAppliance, useUartLink} from './use-uart-link';

type Options = {
  device: BluetoothAppliance;
  /** The page's status. */
  setStatus: (status: 'NOT_AVAILABLE') => void;
  /** Set when the appliance can be read, until the page has read it; cleared when it can't. */
  setLoadingFlag: (isLoading: boolean) => void;
};

/** The link of a home page that keeps its own status. */
export const useUARTConnect = ({device, setStatus, setLoadingFlag}: Options) => {
  const {state, sendCommand, reconnect} = useUartLink(device, {isHome: true});
  const [isReconnection, setIsReconnection] = useState(false);
  const isAuth = state === 'ready';

  const tell = useEffectEvent((next: LinkState) => {
    const isFailed = next === 'lost' || next === 'refused';
    if (next === 'ready' || isFailed) setLoadingFlag(!isFailed);
    if (isFailed) setStatus('NOT_AVAILABLE');
  });
  useEffect(() => tell(state), [state]);

  return {
    sendCommand: isAuth ? sendCommand : undefined,
    reconnect: async () => {
      setIsReconnection(true);
      await reconnect();
      setIsReconnection(false);
    },
    isAuth,
    isExist: isAuth,
    isIdle: !isAuth && state !== 'unsupported',
    isReconnection,
  };
};
