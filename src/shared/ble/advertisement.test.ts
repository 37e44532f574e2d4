import {getDeviceMacAddressAndVersion} from './advertisement';
import {bytesToBase64} from './base64';

const read = (os: 'android' | 'ios', bytes?: number[]) =>
  getDeviceMacAddressAndVersion({id: 'the-id', manufacturerData: bytes && bytesToBase64(bytes)}, os);

const full = [0, 0, 0xfd, 0, 1, 2, 3, 4, 5, 6];

test.each([
  ['Android knows the address, whatever is advertised', 'android', undefined, 'the-id', 'unknown'],
  ['Android, with a version', 'android', full, 'the-id', '5'],
  ['an iPhone reads the address, last octet first', 'ios', full, '06:05:04:03:02:01', '5'],
  ['an appliance may keep its address to itself', 'ios', [0, 0, 2, 1, 1, 2, 3, 4, 5, 6], null, '2'],
  ['an address cut short is none', 'ios', full.slice(0, 9), null, '5'],
  ['an iPhone without any data', 'ios', undefined, null, 'unknown'],
] as const)('%s', (_what, os, bytes, macAddress, version) => {
  expect(read(os, bytes && [...bytes])).toEqual({macAddress, version});
});
