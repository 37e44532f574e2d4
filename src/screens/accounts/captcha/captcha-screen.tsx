/*
 * Shows the captcha in a web view and waits for its messages. A token is put in the session store
 * before the screen is left; `useCaptchaRetry` in the screen that asked finds it there and sends
 * its request again.
 */
import {useMemo} from 'react';
import {useAppearance} from '@/entities/appearance';
import {updateAuthTokens} from '@/entities/session';
import {WebView} from '@/pages/web-view';
import {CAPTCHA_SCRIPT_URL} from '@/shared/config';
import {useMove} from '@/shared/routes';
import type {AccountRoutes} from '../routes';
import {captchaPage, tokenIn} from './captcha-page';

export const CaptchaScreen = () => {
  const move = useMove<AccountRoutes>();
  return <CaptchaConnector goBack={() => (move.canGoBack() ? move.back() : move.to('login'))} />;
};

const CaptchaConnector = ({goBack}: {goBack: () => void}) => {
  const isDark = useAppearance().appAppearance === 'dark';
  // The same object is kept until the theme changes, because a new source could load the page
  // again and lose a half-solved captcha.
  const source = useMemo(
    () => (CAPTCHA_SCRIPT_URL ? {html: captchaPage(isDark ? '#1a1a1a' : '#ffffff')} : undefined),
    [isDark],
  );
  const hear = (message: string) => {
    const captchaToken = tokenIn(message);
    // An "error:" message brings no token, so the captcha stays open.
    if (!captchaToken) return;
    updateAuthTokens({captchaToken});
    goBack();
  };
  return <WebView source={source} onMessage={hear} />;
};
