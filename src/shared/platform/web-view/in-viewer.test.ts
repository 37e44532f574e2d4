/*
 * Checks that a .pdf ending is found in any letter case and before a query, while a path just
 * named pdf stays as it is.
 */
import {inViewer} from './in-viewer';

test.each([
  ['https://a.ru/manual.PDF?v=1&l=ru', /^https:.*url=https%3A%2F%2Fa.ru%2Fmanual.PDF%3Fv%3D1%26l%3Dru$/],
  ['https://a.ru/pdf', /^https:\/\/a.ru\/pdf$/],
])('of %s the web view loads %s', (uri, loaded) => {
  expect(inViewer({uri})).toEqual({uri: expect.stringMatching(loaded)});
});
