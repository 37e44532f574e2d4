import {AUTH_AGREEMENT_LINK} from '@/shared/config';
import type {WebViewRouteParams} from './routes';

/** What "webView" gets to show the privacy policy. The analytics tell where it was opened. */
export const privacyPolicy = (screenClass: 'auth' | 'settings'): WebViewRouteParams => ({
  url: AUTH_AGREEMENT_LINK,
  title: 'Политика конфиденциальности',
  analytics: {screenClass, screen: 'policy'},
});
