import {CAPTCHA_SCRIPT_URL, config} from '@/shared/config';

/** The page around the captcha service's widget. It tells the app "token:" and the token, or "error:" and the reason. */
export const captchaPage = (background: string) => `<!DOCTYPE html>
<html lang="ru">
  <head>
    <meta charset="UTF-8">
    <title>SmartCaptcha</title>
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <style>
      body { margin: 0; overflow: hidden; background: ${background}; }
      main { display: flex; flex-direction: column; justify-content: center; height: 100vh; }
      #captcha { height: 100px; }
    </style>
    <script>
      function start() {
        const {smartCaptcha} = window;
        if (!smartCaptcha) return;
        const place = document.getElementById('captcha');
        const tell = text => window.ReactNativeWebView.postMessage(text);
        const widget = smartCaptcha.render(place, {sitekey: '${config.captcha.siteKey}', hl: 'ru'});
        smartCaptcha.subscribe(widget, 'success', token => tell('token:' + token));
        smartCaptcha.subscribe(widget, 'network-error', () => tell('error:Failed to resolve captcha'));
      }
    </script>
    <script src="${CAPTCHA_SCRIPT_URL}?render=onload&onload=start" defer></script>
  </head>
  <body><main><div id="captcha"></div></main></body>
</html>`;

/** The token in what the page has told, if it brings one. */
export const tokenIn = (message: string) => message.split('token:')[1] || undefined;
