import type {Advertisement} from '@/shared/platform/bluetooth';
import {base64ToBytes} from './base64';
import {readUBit} from './numbers';

/** An iPhone hides the address of a peripheral, so that the appliances tell it in their advertisement. */
export const getDeviceMacAddressAndVersion = ({
  address,
  manufacturerData,
}: Pick<Advertisement, 'address' | 'manufacturerData'>) => {
  const bytes = base64ToBytes(manufacturerData);
  const [, , version] = bytes;
  return {
    macAddress: address ?? readAddress(bytes),
    version: version === undefined ? 'unknown' : String(readUBit(version, 0, 3)),
  };
};

const readAddress = (bytes: Uint8Array) => {
  const address = bytes.slice(4, 10);
  if (bytes[3] !== 0 || address.length < 6) return null;
  return Array.from(address, byte => byte.toString(16).padStart(2, '0').toUpperCase())
    .reverse()
    .join(':');
};
