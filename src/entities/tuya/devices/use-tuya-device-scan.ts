import {useCallback, useState} from 'react';
import {TuyaSDK} from '../sdk';

type TuyaScannedDevice = {
  /** The product that it is. */
  name: string;
  /** By this it is paired. */
  model: string;
  deviceModel: string;
  macAddress: string;
  id: '';
};

/** Looks for an appliance of the first of these products that is ready to be paired. Each scan finds one at most. */
export const useTuyaDeviceScan = ([productId]: string[] = []) => {
  const [devices, setDevices] = useState<TuyaScannedDevice[]>([]);
  const fastScan = useCallback(async () => {
    const found = await TuyaSDK.activator.startBluetoothScan();
    const isWanted = found.productId !== undefined && found.productId === productId;
    const {uuid: model, address: macAddress} = found;
    setDevices(isWanted ? [{name: productId, model, deviceModel: productId, macAddress, id: ''}] : []);
  }, [productId]);
  return {devices, fastScan};
};
