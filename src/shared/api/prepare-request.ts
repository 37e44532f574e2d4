/*
 * Turns an operation and its values into an address and the options to send it with.
 * `prepareRequest` first refuses missing required values, then fills path, query, headers and body
 * from the parameters declared for each place. Only the token and the parts of a form are waited
 * for. It keeps no state, but stamps the request with the session number that `takeAnswer` and
 * `takeFailure` compare later.
 */
import {$sessionNumber} from '@/shared/lib/store';
import {files} from '@/shared/platform/files';
import type {UploadFile} from './bodies';
import type {Configuration} from './configuration';
import type {RequestOptions} from './operation-types';
import type {CloudMark} from './pipeline';
import type {Operation, Parameter} from './read-operation';
import {RequiredError} from './required-error';

export type PreparedRequest = {
  /** Path and query, without an origin. */
  url: string;
  options: RequestOptions & {cloud: CloudMark};
};

/** The values of an operation's parameters, by their property names. */
export type Values = Record<string, unknown>;

/** Builds the request of an operation. Fails when a required parameter is missing, before anything is sent. */
export const prepareRequest = async (
  operation: Operation,
  values: Values,
  options: RequestOptions = {},
  configuration: Configuration = {},
): Promise<PreparedRequest> => {
  // Read before the first `await`: if the session ends while the token is being fetched, the
  // request still carries the old number, and its answer is dropped.
  const cloud = {operation: operation.name, session: $sessionNumber.getState()};
  for (const {isRequired, property} of operation.parameters) {
    if (isRequired && isMissing(values[property])) throw new RequiredError(operation.name, property);
  }
  const {baseOptions} = configuration;
  // The order decides who wins: `options` over `baseOptions`, and both over the unlimited time of
  // an upload. `data` and `cloud` come last, so neither can be overridden. The address is built
  // first, so a refused segment throws before a token is asked for.
  return {
    url: pathOf(operation, values) + queryOf(operation, values),
    options: {
      method: operation.method,
      ...(isUpload(operation) ? {timeout: 0} : {}),
      ...baseOptions,
      ...options,
      ...(operation.isBasic ? credentialsOf(configuration) : {}),
      headers: {
        ...(operation.isBasic ? {} : await bearerOf(configuration)),
        ...headersOf(operation, values),
        ...baseOptions?.headers,
        ...options.headers,
      },
      data: await bodyOf(operation, values, configuration),
      cloud,
    },
  };
};

const pathOf = ({name, path, parameters}: Operation, values: Values) =>
  placed('path', parameters).reduce((address, {wire, property}) => {
    // A slash is encoded, so `a/b` stays one segment as `a%2Fb`. Dots are left as they are, hence
    // the check.
    const segment = encodeURIComponent(String(values[property]));
    // These would make it another address, and so another operation.
    if (['', '.', '..'].includes(segment)) {
      throw new Error(
        `Parameter ${property} cannot be "${segment}" when calling ${name}: it is part of the address.`,
      );
    }
    return address.replace(`{${wire}}`, () => segment);
  }, path);

const queryOf = ({parameters}: Operation, values: Values) => {
  const query = new URLSearchParams();
  for (const {wire, property} of placed('query', parameters)) {
    if (values[property] === undefined) continue;
    // A list repeats its name: `[1, 2]` under `id` gives `id=1&id=2`, and an empty list adds
    // nothing.
    for (const value of [values[property]].flat()) query.append(wire, String(value));
  }
  const text = query.toString();
  return text && `?${text}`;
};

const headersOf = ({parameters}: Operation, values: Values) => {
  const headers: Record<string, string> = {};
  for (const {place, wire, property} of parameters) {
    if (place === 'header' && !isMissing(values[property])) headers[wire] = String(values[property]);
    // Goes by what is declared, not by the value: a body left out is still sent, as `{}`.
    if (place === 'body') headers['Content-Type'] = 'application/json';
    if (place === 'form') headers['Content-Type'] = 'multipart/form-data';
  }
  return headers;
};

const bodyOf = async (
  {parameters}: Operation,
  values: Values,
  {formDataCtor: Form = FormData}: Configuration,
) => {
  const [body] = placed('body', parameters);
  if (body) return toJson(values[body.property] ?? {});
  const fields = placed('form', parameters);
  if (!fields.length) return undefined;
  const form = new Form();
  for (const {wire, property} of fields) {
    for (const value of [values[property]].flat()) {
      form.append(wire, typeof value === 'string' ? value : await files.toFormPart(value as UploadFile));
    }
  }
  return form;
};

/** Text goes as it is. */
const toJson = (body: unknown) => (typeof body === 'string' ? body : JSON.stringify(body));

const bearerOf = async ({accessToken}: Configuration) => {
  // A function is called anew for each request, so a renewed token counts at once.
  const token = typeof accessToken === 'function' ? await accessToken() : accessToken;
  return token ? {Authorization: `Bearer ${token}`} : {};
};

const credentialsOf = ({username = '', password = ''}: Configuration) =>
  username || password ? {auth: {username, password}} : {};

/** Takes as long as the network needs. */
const isUpload = ({parameters}: Operation) => parameters.some(({place}) => place === 'form');

/**
 * Zero, `false` and an empty text count as given.
 */
const isMissing = (value: unknown) => value === undefined || value === null;

const placed = (place: Parameter['place'], parameters: Parameter[]) =>
  parameters.filter(parameter => parameter.place === place);
