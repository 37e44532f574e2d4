import type {IncomingMessage, ServerResponse} from 'node:http';

/** While the app is developed its page comes from the bundler's port. Answers the browser's question by itself. */
export const allowOtherPorts = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader(
    'access-control-allow-headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  if (request.method !== 'OPTIONS') return false;
  response.end();
  return true;
};
