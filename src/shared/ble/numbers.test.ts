/*
 * Checks the number helpers and the time-made id against worked values.
 */
import {parseScaled, parseWeightUnit, readUBit} from './numbers';
import {makeRandomUUID} from './time-id';

test('bits are taken from any place of a word, its highest bit included', () => {
  expect(readUBit(0x60, 5, 2)).toBe(3);
  expect(readUBit(0xffffffff, 0, 32)).toBe(0xffffffff);
  expect(readUBit(0xff, 3, 0)).toBe(0);
});

test('scales send their unit in two bits, and values by mantissa and power of ten', () => {
  // 0x60 >>> 5 is 3, the second KG; 0x9f gives 4, which wraps to 0 and so the first KG.
  expect([0x60, 0x20, 0x40, 0x9f].map(parseWeightUnit)).toEqual(['KG', 'LB', 'ST', 'KG']);
  expect(parseScaled(6512, -2)).toBe(65.1);
  expect(parseScaled(512, 0)).toBe(512);
});

test('a time id repeats its bytes in a fixed order', () => {
  expect(makeRandomUUID(new Date(256 * 1000 + 254))).toBe('feff0001-ff000102-00010203-01020304');
});
