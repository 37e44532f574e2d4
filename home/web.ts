/*
 * Answers requests for pages, pictures and the captcha script, choosing by path from the narrowest
 * case to the widest. The captcha branch also changes the world: it leaves a fresh token with the
 * cloud before handing that token to the page. Pictures share one way out, which turns a missing
 * picture into a 404.
 */
import {randomUUID} from 'node:crypto';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {drawDish, pictureOf} from './pictures';
import {wifiSettings} from './wifi-settings';
import type {World} from './world';

/** What the app shows of the web outside: the captcha service's widget and the maker's pages. */
export const serveWeb = (world: World, request: IncomingMessage, response: ServerResponse) => {
  // The request holds just a path and a query, which URL can't parse without a base. The host
  // given here is not used further.
  const {pathname, searchParams} = new URL(request.url ?? '/', 'http://home');
  if (pathname === '/web/captcha.js') {
    const token = randomUUID();
    // The cloud gets the token before the script does, so it is known there by the time the user
    // presses the button.
    world.cloud.captchaTokens.add(token);
    response.setHeader('content-type', 'text/javascript; charset=utf-8');
    // The widget is the source text of a function. Brackets make it an expression that is called
    // at once, and a UUID has no quotes that could end the string early.
    response.end(`(${captchaWidget})('${token}')`);
  } else if (titles[pathname]) {
    response.setHeader('content-type', 'text/html; charset=utf-8');
    response.end(`<!DOCTYPE html><html lang="ru"><title>Corvane</title><h3>${titles[pathname]}</h3>`);
  } else if (pathname === '/web/wifi') {
    response.setHeader('content-type', 'text/html; charset=utf-8');
    response.end(wifiSettings(world, searchParams.get('join')));
  } else if (pathname.startsWith('/web/dishes/slow/')) {
    // Must be asked before the general dishes branch, whose prefix fits these paths too. Thanks to
    // unref, a picture still waiting doesn't keep the process alive.
    setTimeout(() => sendPicture(response, drawDish(numberIn(pathname))), SLOW_MS).unref();
  } else if (pathname.startsWith('/web/dishes/')) {
    // A path with /lost/ in it stands for a picture that is gone, and gets a 404.
    sendPicture(response, pathname.includes('/lost/') ? undefined : drawDish(numberIn(pathname)));
  } else {
    // Whatever no branch has claimed ends here. A path of another form gives no match, so the name
    // looked up is undefined.
    sendPicture(response, pictureOf(pathname.match(/^\/web\/pictures\/(\w+)\.svg$/)?.[1]));
  }
};

const SLOW_MS = 3000;

/**
 * Takes the first run of digits: /web/dishes/slow/12.svg gives 12. A path without digits gives
 * NaN.
 */
const numberIn = (pathname: string) => Number(pathname.match(/\d+/)?.[0]);

const sendPicture = (response: ServerResponse, picture?: string) => {
  // An empty string counts as no picture as well. The status has to be set before end sends the
  // headers.
  response.statusCode = picture ? 200 : 404;
  response.setHeader('content-type', 'image/svg+xml');
  response.end(picture);
};

/** Of the maker's pages. */
const titles: Partial<Record<string, string>> = {
  '/web/policy': 'Политика конфиденциальности',
  '/web/manual': 'Руководство по эксплуатации',
  '/web/upload/Instructions_for_Gateway.pdf': 'Настройка приложения Gateway',
};

/** Runs in the captcha's page. One press solves it. */
const captchaWidget = `token => {
  const listeners = [];
  window.smartCaptcha = {
    render: container => {
      const button = document.createElement('button');
      button.textContent = 'Я не робот';
      button.style.cssText = 'width: 100%; height: 100%; font-size: 20px';
      button.onclick = () => listeners.forEach(listener => listener(token));
      container.append(button);
      return 0;
    },
    subscribe: (_widget, event, listener) => {
      if (event === 'success') listeners.push(listener);
    },
  };
  const {searchParams} = new URL(document.currentScript.src);
  window[searchParams.get('onload')]?.();
}`;
