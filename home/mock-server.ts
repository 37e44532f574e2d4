/*
 * Finds the operation for a request's path and method in the API description, lets the header pick
 * status and example, and sends that example as JSON. The description is read from disk on each
 * call, so an edit to it shows at once. Without an answer for the wanted status the request ends
 * as 404.
 */
import {existsSync, readFileSync} from 'node:fs';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {join} from 'node:path';

type Answers = Record<string, {content?: Record<string, {examples?: Record<string, {value: unknown}>}>}>;
type ApiDescription = {paths: Record<string, Record<string, {responses?: Answers}>>};

/**
 * Answers under /mock/ with the examples of the API description that lies beside the built app. "Prefer" says which:
 * "example=example-1,code=200".
 */
export const serveMocks = (app: string, request: IncomingMessage, response: ServerResponse) => {
  const {pathname} = new URL(request.url ?? '/', 'http://home');
  const answers = find(read(app), pathname.replace('/mock', ''))?.[request.method?.toLowerCase() ?? '']
    ?.responses;
  // With ampersands for commas the header parses as a query: "example=a,code=400" gives example a
  // and status 400.
  const wanted = new URLSearchParams(String(request.headers.prefer ?? '').replaceAll(',', '&'));
  const status = wanted.get('code') ?? '200';
  const answer = answers?.[status];
  if (!answer) return void response.writeHead(404).end();
  const [media] = Object.values(answer.content ?? {});
  // An unknown or missing name falls back on the first example; an answer without examples goes
  // out with an empty body.
  const {[wanted.get('example') ?? '']: chosen, ...others} = media?.examples ?? {};
  const example = chosen ?? Object.values(others)[0];
  response.writeHead(Number(status), {'content-type': 'application/json'});
  response.end(example && JSON.stringify(example.value));
};

const read = (app: string): ApiDescription => {
  const file = join(app, 'api-description.json');
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {paths: {}};
};

/**
 * An exact path wins; otherwise the first matching template does, where a placeholder takes one
 * segment: /users/{id} fits /users/7 but not /users/7/pets.
 */
const find = ({paths}: ApiDescription, asked: string) =>
  paths[asked] ??
  Object.entries(paths).find(([path]) =>
    new RegExp(`^${path.replace(/\{\w+\}/g, '[^/]+')}$`).test(asked),
  )?.[1];
