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
  const isGone = extname(path) === '.js' && extname(file) !== '.js';
  response.setHeader('content-type', types[isGone ? '.js' : extname(file)] ?? 'application/octet-stream');
  if (isGone) return void response.end(OPEN_ANEW);
  createReadStream(file).pipe(response);
};

const isFile = (path: string) => existsSync(path) && statSync(path).isFile();

/**
 * In place of a script that a newer build no longer has: its page is of the older one. The page waits for the script until it
 * is gone itself. Should the new page lack the same script, it stays, and says so.
 */
const OPEN_ANEW = `{
  const script = document.currentScript;
  if (!sessionStorage.getItem(script.src)) {
    sessionStorage.setItem(script.src, 'gone');
    script.onload = null;
    location.reload();
  }
}`;
