import {hexToRgb, rgbToHex} from './colours';

test('a colour becomes two upper-case digits for each part', () => {
  expect(rgbToHex(255, 0, 16)).toBe('#FF0010');
});

test.each([
  ['E40521', {r: 228, g: 5, b: 33}],
  ['#e40521', {r: 228, g: 5, b: 33}],
  ['#fff', null],
  ['##e40521', null],
  ['#e405210', null],
  ['#e4052g', null],
])('%p reads as %p', (text, colour) => {
  expect(hexToRgb(text)).toEqual(colour);
});
