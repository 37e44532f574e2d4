/*
 * Takes each HTTP request to the operation that its method and path name, and writes the result as
 * the answer. The tables of operations are compiled to patterns once at load. A request is first
 * recorded, then may get a planned answer, and only after that is it matched, authorised, read and
 * run. Operations either return a body or throw a `Refusal`.
 */
import type {IncomingMessage, ServerResponse} from 'node:http';
import type {World} from '../world';
import {accounts, ownAccount} from './accounts';
import {catalogue} from './catalogue';
import {commands} from './commands';
import {devices} from './devices';
import {gateway} from './gateway';
import {history} from './history';
import {notifications} from './notifications';
import {type Call, type Operations, Refusal} from './operation';
import {products} from './products';
import {recipeBook} from './recipes';
import {rooms} from './rooms';
import {sharing} from './sharing';
import {support} from './support';
import {tuya} from './tuya';
import {weighings} from './weighings';

const open = table(accounts);
/**
 * With equal keys the later spread would win, so operation names must be unique across the
 * modules.
 */
const signedIn = table({
  ...ownAccount,
  ...devices,
  ...history,
  ...sharing,
  ...gateway,
  ...rooms,
  ...catalogue,
  ...notifications,
  ...commands,
  ...tuya,
  ...weighings,
  ...products,
  ...support,
  ...recipeBook,
});

export const serveCloud = async (world: World, request: IncomingMessage, response: ServerResponse) => {
  // Comes before anything else, so a request to a cloud that is down is not recorded in `asked`.
  if (world.cloud.isDown) return void request.socket.destroy();
  const {status, body} = await answer(world, request);
  const isText = typeof body === 'string';
  response.writeHead(status, {'content-type': isText ? 'text/html' : 'application/json'});
  // An operation that returns nothing gives an empty body, since `JSON.stringify(undefined)` is
  // not a string.
  response.end(isText ? body : body === undefined ? '' : JSON.stringify(body));
};

async function answer(world: World, request: IncomingMessage): Promise<{status: number; body?: unknown}> {
  const {pathname, searchParams} = new URL(request.url ?? '/', 'http://home');
  const asked = `${request.method} ${pathname}`;
  world.cloud.asked.push(asked);
  // Planned answers skip routing and the session check, so they work even for unknown paths.
  const planned = world.cloud.takePlanned(asked);
  if (planned) return planned;

  const found = find(open, asked) ?? find(signedIn, asked);
  if (!found) return {status: 404, body: errorBody('NotFound')};
  const {headers} = request;
  const session = world.cloud.sessions.find(({access}) => headers.authorization === `Bearer ${access}`);
  // An operation in the open table needs no session, yet a known bearer still supplies its user.
  const isAllowed = found.table === open || (session && !session.isExpired);
  if (!isAllowed) return {status: 401, body: errorBody('Unauthorized')};
  try {
    // The body is read inside the `try`, so JSON that can't be parsed ends as a 500 and not as an
    // unhandled rejection.
    const call = {
      world,
      user: session?.user,
      path: found.path,
      query: searchParams,
      headers,
      body: await read(request),
    };
    return {status: 200, body: await found.run(call as Call)};
  } catch (error) {
    if (error instanceof Refusal) return {status: error.status, body: errorBody(error.code, error.payload)};
    console.error(error);
    return {status: 500, body: errorBody('InternalServerError')};
  }
}

type Row = {pattern: RegExp; run: Operations[string]};

function table(operations: Operations): Row[] {
  // "{roomId}" becomes a named group that takes one segment of the path. The anchors keep
  // "/v1/devices/share" from matching "/v1/devices/share/link".
  return Object.entries(operations).map(([name, run]) => ({
    pattern: new RegExp(`^${name.replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`),
    run,
  }));
}

function find(rows: Row[], asked: string) {
  // The first match in the order of declaration wins.
  for (const {pattern, run} of rows) {
    const match = asked.match(pattern);
    const path = Object.entries(match?.groups ?? {}).map(([name, text]) => [name, decodeURIComponent(text)]);
    if (match) return {table: rows, run, path: Object.fromEntries(path)};
  }
}

async function read(request: IncomingMessage) {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  const bytes = Buffer.concat(parts);
  const type = request.headers['content-type'] ?? '';
  // `Response` does the multipart parsing; it needs the original content type, which holds the
  // boundary.
  if (type.includes('form-data')) return new Response(bytes, {headers: {'content-type': type}}).formData();
  const text = bytes.toString();
  // An empty body stays an empty string, even when it is announced as JSON.
  return text && type.includes('json') ? JSON.parse(text) : text;
}

function errorBody(code: string, payload: object | null = null) {
  return {code, message: code, debug: '', payload};
}
