import {createReadStream, existsSync, statSync} from 'node:fs';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {extname, join, normalize} from 'node:path';

const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.html': 'text/html',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** The built app; an address without a file is one of the app's own pages. */
export const serveApp = (folder: string, request: IncomingMessage, response: ServerResponse) => {
  const path = join(folder, normalize(decodeURI(new URL(request.url ?? '/', 'http://home').pathname)));
  const file = existsSync(path) && statSync(path).isFile() ? path : join(folder, 'index.html');
  response.setHeader('content-type', types[extname(file)] ?? 'application/octet-stream');
  createReadStream(file).pipe(response);
};
