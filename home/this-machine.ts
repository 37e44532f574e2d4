import type {IncomingMessage} from 'node:http';

const names = ['localhost', '127.0.0.1'];

/**
 * Whether a page of this machine asks. Any page on the web could otherwise use the home through its visitor's
 * browser: a WebSocket may cross origins, and a foreign name may be made to lead here.
 */
export const isFromThisMachine = ({headers: {host, origin}}: Pick<IncomingMessage, 'headers'>) =>
  isHere(`http://${host}`) && (origin === undefined || isHere(origin));

const isHere = (address: string) => URL.canParse(address) && names.includes(new URL(address).hostname);
