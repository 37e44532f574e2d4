/*
 * Checks which links switch the tool on or off and which are left alone, for the app's own scheme
 * and for web pages.
 */
import {readToolLink} from './link';

test.each([
  ['hestral://wendrake/open', true],
  ['hestral://wendrake/close', false],
  ['http://localhost:8090/wendrake/open', true],
  ['https://example.com/wendrake/%20open%20?from=chat', true],
  ['hestral://Wendrake/open', undefined],
  ['hestral://wendrake/OPEN', undefined],
  ['hestral://wendrake/constructor', undefined],
  ['hestral://wendrake', undefined],
  ['https://wendrake/open', undefined],
  ['https://example.com/?token=wendrake/open', undefined],
  ['hestral://%ff', undefined],
  ['', undefined],
])('the link "%s" switches the tool: %s', (link, isOpen) => {
  // `toBe` tells false, which closes the tool, from undefined, which changes nothing.
  expect(readToolLink(link)).toBe(isOpen);
});
