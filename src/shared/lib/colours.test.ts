/*
 * Pins both directions between hexadecimal text and colour parts, and the names given to colours.
 */
import {hexToRgb, nameOfColour, rgbToHex} from './colours';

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

test('the colours of lamps have names, each its own', () => {
  // #FFA200, for one, lies at 60 * 162 / 255 = 38 degrees, below the 50 at which "янтарный" ends.
  const lamp =
    '#FF99CF #C34CFF #6000FF #0000FF #0077FF #00DCD5 #00FF00 #88FF00 #CCFF00 #FFA200 #FF5000 #FF0000';
  expect(lamp.split(' ').map(nameOfColour).join(' ')).toBe(
    'розовый сиреневый фиолетовый синий голубой бирюзовый зелёный салатовый лимонный янтарный оранжевый красный',
  );
  // White and black have no hue and are named by brightness; "red" is not hexadecimal and comes
  // back unchanged.
  expect(['#FFFFFF', '#000000', 'red'].map(nameOfColour)).toEqual(['белый', 'чёрный', 'red']);
});
