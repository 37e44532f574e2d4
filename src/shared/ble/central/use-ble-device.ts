import {useCallback, useEffect, useRef, useState} from 'react';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {sdk} from './sdk';

/**
 * The peripheral of an appliance, as long as it is connected. Connects only when told to; an attempt ends with its page. For
 * callers of their own: the app's pages share a connection.
 */
export const useBleDevice = (macAddress: string, model: string) => {
  const [bleDevice, setBleDevice] = useState<Peripheral | null>(null);
  const [isIdle, setIsIdle] = useState(true);

  useEffect(() => {
    let isGone = false;
    const find = async () => {
      // The phone knows whatever is connected to it: that needs no scan.
      const peripheral = await sdk.scanner.getKnownDevice(macAddress, model);
      if (peripheral && (await peripheral.isConnected()) && !isGone) setBleDevice(peripheral);
    };
    find()
      .catch(() => undefined) // then it counts as not connected
      .then(() => !isGone && setIsIdle(false));
    return () => {
      isGone = true;
    };
  }, [macAddress, model]);

  const isConnecting = useRef(false);
  useEffect(
    () => () => {
      if (isConnecting.current) sdk.connection.closeConnect(macAddress, model);
    },
    [macAddress, model],
  );

  useEffect(() => bleDevice?.onDisconnected(() => setBleDevice(null)), [bleDevice]);

  /** Connects; whether it worked. */
  const stabilizeConnection = useCallback(async () => {
    isConnecting.current = true;
    const peripheral = await sdk.connection.openConnect(macAddress, model).catch(() => null);
    isConnecting.current = false;
    setBleDevice(peripheral);
    return peripheral !== null;
  }, [macAddress, model]);

  const closeConnection = useCallback(async () => {
    const isClosed = await sdk.connection.closeConnect(macAddress, model);
    if (isClosed) setBleDevice(null);
    return isClosed;
  }, [macAddress, model]);

  return {bleDevice, isIdle, stabilizeConnection, closeConnection};
};
