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

/**
 * The built app, and under /stories the catalogue of its components, built beside it. An address without a file is a
 * page of theirs.
 */
export const serveApp = (app: string, request: IncomingMessage, response: ServerResponse) => {
  const path = normalize(decodeURI(new URL(request.url ?? '/', 'http://home').pathname));
  const page = path.startsWith('/stories') ? `${app}-stories` : app;
  const file =
    [app, `${app}-stories`].map(folder => join(folder, path)).find(isFile) ?? join(page, 'index.html');
  if (!isFile(file))
    return void response.writeHead(404).end(`${page} is not built: see "npm run" for the commands.`);
  response.setHeader('content-type', types[extname(file)] ?? 'application/octet-stream');
  createReadStream(file).pipe(response);
};

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();
