/*
 * Checks what is read from an advertisement, with the address given by the platform or taken from
 * the bytes.
 */
import {getDeviceMacAddressAndVersion} from './advertisement';
import {bytesToBase64} from './base64';

const read = (address?: string, bytes?: number[]) =>
  getDeviceMacAddressAndVersion({address, manufacturerData: bytes && bytesToBase64(bytes)});

/**
 * Byte 2 holds the version in its lowest three bits: 0xfd ends in 101, which is 5. The 0 in byte 3
 * lets the address be read from the six bytes after it.
 */
const full = [0, 0, 0xfd, 0, 1, 2, 3, 4, 5, 6];

test.each([
  ['Android knows the address, whatever is advertised', 'AA:01', undefined, 'AA:01', 'unknown'],
  ['Android, with a version', 'AA:01', full, 'AA:01', '5'],
  ['an iPhone reads the address, last octet first', undefined, full, '06:05:04:03:02:01', '5'],
  ['an appliance may keep its address to itself', undefined, [0, 0, 2, 1, 1, 2, 3, 4, 5, 6], null, '2'],
  ['an address cut short is none', undefined, full.slice(0, 9), null, '5'],
  ['an iPhone without any data', undefined, undefined, null, 'unknown'],
] as const)('%s', (_what, told, bytes, macAddress, version) => {
  expect(read(told, bytes && [...bytes])).toEqual({macAddress, version});
});
