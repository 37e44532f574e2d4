import type {IncomingMessage} from 'node:http';

const names = ['localhost', '127.0.0.1'];

/**
 * Whether a page of this machine asks. Any page on the web could otherwise use the home through its visitor's
 * browser: a WebSocket may cross origins, and a foreign name may be made to lead here.
 */
export const isFromThisMachine = ({url, headers: {host, origin}}: Pick<IncomingMessage, 'url' | 'headers'>) =>
  isHere(`http://${host}`) && (origin === undefined || isHere(origin) || isCaptcha(url, origin));

/**
 * The captcha's page is shut off from the app, and Firefox says "null" where it comes from. So could any foreign page; but
 * other browsers ask for a script without a word of that, and this one tells nobody anything.
 */
const isCaptcha = (url = '', origin: string) => origin === 'null' && url.startsWith('/web/captcha.js?');

const isHere = (address: string) => URL.canParse(address) && names.includes(new URL(address).hostname);
