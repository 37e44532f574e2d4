/*
 * Runs `linkTarget` over plain pages, known app schemes, unknown ones and Android's intent links.
 * An empty result means that the link leads nowhere. Of an intent, the app's address and the page
 * are judged apart: a scheme that is not on the list still leaves an https fallback usable, but a
 * javascript one is dropped.
 */
import {linkTarget} from './link-target';

const SHOP = 'https://a.ru/чайник?a=1';
/**
 * Encoded, since the address has to come out whole after the extras are split at each semicolon
 * and decoded.
 */
const fallback = `S.browser_fallback_url=${encodeURIComponent(SHOP)};end`;

test.each([
  ['https://a.ru/#intent', {page: 'https://a.ru/#intent'}],
  ['about:blank', {page: 'about:blank'}],
  ['mailto:help@a.ru?subject=1', {app: 'mailto:help@a.ru?subject=1'}],
  ['TEL:+74950000000', {app: 'TEL:+74950000000'}],
  ['hestral://wendrake/open', {}],
  ['content://com.android.contacts/1', {}],
  ['javascript:alert(1)', {}],
  [`intent://resolve?domain=a#Intent;scheme=tg;${fallback}`, {app: 'tg://resolve?domain=a', page: SHOP}],
  ['intent://a.ru/x#Intent;scheme=https;package=ru.a;end', {page: 'https://a.ru/x'}],
  ['intent://wendrake/open#Intent;scheme=hestral;component=a/.Main;end', {}],
  ['intent://x#Intent;scheme=a;S.browser_fallback_url=javascript%3Aalert(1);end', {}],
])('the link %s leads to %j', (link, target) => {
  expect(linkTarget(link)).toEqual(target);
});
