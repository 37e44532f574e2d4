import type {ApiDescription, WendrakeConfiguration} from './configuration';
import {type TemplateParameter, type TemplateSettings, templateOf, type WendrakeSettings} from './settings';

type Asked = {method: string; url: string; body?: unknown};

/** Where the request goes instead, the headers that it carries over its own, and its body. */
export type Changes = {url: string; headers: Record<string, string>; body?: unknown};

type Given = {configuration: WendrakeConfiguration; settings: WendrakeSettings; environment: string};

/** What the settings make of a request that is ready to leave; null leaves it untouched. */
export const resolveRequest = (
  {method, url, body}: Asked,
  {configuration, settings, environment}: Given,
): Changes | null => {
  const scheme = configuration.schemes.find(({name}) => name === environment);
  const address = new URL(url);
  const path = scheme && findPath(scheme.specification, address.pathname);
  if (!path) return null;
  const template = templateOf(settings, path, method.toLowerCase());
  if (!template?.enabled) return null;

  const own = valuesOf(template);
  const {headers, queryParams} = configuration.common;
  const isMocked = Boolean(template.enabledMock);
  const query = {...(isMocked && {...hiddenOf(address), ...textsOf(queryParams)}), ...own('query')};
  for (const [name, value] of Object.entries(query)) address.searchParams.set(name, value);
  const pathname = fill(path, address.pathname, own('path'));
  const origin = isMocked
    ? (settings.servers[environment]?.domain ?? scheme.server?.domain ?? '').trim().replace(/\/+$/, '')
    : address.origin;
  return {
    url: origin + pathname + address.search,
    headers: {
      ...(isMocked && {Authorization: `Bearer ${PLACEHOLDER}`, ...headers}),
      ...sendable(own('header')),
    },
    body: isMocked ? withoutSecrets(body) : body,
  };
};

/** Stands for the person's tokens, codes and password, which are the cloud's alone. */
const PLACEHOLDER = 'mock';

const isSecret = (name: string) => /(token|password|pin|otp)$/i.test(name);

const hiddenOf = ({searchParams}: URL) =>
  Object.fromEntries([...searchParams.keys()].filter(isSecret).map(name => [name, PLACEHOLDER]));

const withoutSecrets = (body: unknown) => {
  if (typeof body !== 'string') return body;
  try {
    return JSON.stringify(
      JSON.parse(body, (name, value) => (typeof value === 'string' && isSecret(name) ? PLACEHOLDER : value)),
    );
  } catch {
    return body; // the app sends its secrets as JSON
  }
};

const findPath = ({paths}: ApiDescription, pathname: string) =>
  Object.hasOwn(paths, pathname) ? pathname : Object.keys(paths).find(path => matches(path, pathname));

const matches = (path: string, pathname: string) => {
  const asked = pathname.split('/');
  const parts = path.split('/');
  return (
    parts.length === asked.length && parts.every((part, at) => part === asked[at] || isPlaceholder(part))
  );
};

const isPlaceholder = (part: string) => part.startsWith('{');

/** The stored values of one place by name. Of several alike the first counts, as on the panel. */
const valuesOf =
  ({parameters = []}: TemplateSettings) =>
  (place: TemplateParameter['in']): Record<string, string> =>
    Object.fromEntries(
      parameters
        .filter(parameter => parameter.in === place)
        .reverse()
        .map(({name, value}) => [name, value]),
    );

const fill = (path: string, pathname: string, values: Record<string, string>) => {
  const asked = pathname.split('/');
  return path
    .split('/')
    .map((part, at) => {
      const value = isPlaceholder(part) ? encodeURIComponent(values[part.slice(1, -1)] ?? '') : '';
      // These would make it another address, and so another operation.
      return ['', '.', '..'].includes(value) ? asked[at] : value;
    })
    .join('/');
};

/** A name or a value that no header can have would keep the request from leaving. */
const sendable = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).filter(
      ([name, value]) => /^[\w!#$%&'*+.^`|~-]+$/.test(name) && /^[\t\x20-\x7e\xa0-\xff]*$/.test(value),
    ),
  );

const textsOf = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
