/*
 * Checks the round trip of a value, and that undecodable input ends as undefined, not as an
 * exception.
 */
import {base64ToJson, jsonToBase64, parseJson} from './json';

test('text that is no JSON gives nothing', () => {
  expect(parseJson('{"a":1}')).toEqual({a: 1});
  expect(parseJson('{a:1}')).toBeUndefined();
});

test('a value travels as the Base64 of its UTF-8 JSON', () => {
  // Cyrillic letters lie outside what `btoa` accepts, so this fails unless the UTF-8 bytes are
  // encoded.
  const value = {name: 'Чайник', on: true};
  const text = Buffer.from(JSON.stringify(value)).toString('base64');
  expect(jsonToBase64(value)).toBe(text);
  expect(base64ToJson(text)).toEqual(value);
});

test.each([undefined, null, '', '***', btoa('no JSON')])('%p carries no value', text => {
  expect(base64ToJson(text)).toBeUndefined();
});
