/** The headers that nearly every operation accepts. Left out, they come from the request pipeline. */
export const commonHeaders = [
  'Accept-Language',
  'X-App-Version',
  'X-Device-Id',
  'X-Device-Model',
  'X-OS-Version',
  'X-Platform',
  'X-Timezone',
] as const;

export type Parameter = {
  place: 'path' | 'query' | 'form' | 'header' | 'body';
  /** How the request spells it. */
  wire: string;
  /** How the caller does. */
  property: string;
  isRequired: boolean;
};

export type Operation = {
  name: string;
  method: string;
  path: string;
  /** In the order in which the row names them. */
  parameters: Parameter[];
  /** Signs in with a name and a password instead of a token. */
  isBasic: boolean;
};

/** Takes a row of `operations.ts` apart. The types in `operation-types.ts` read it the same way. */
export const readOperation = (name: string, row: string): Operation => {
  const [method = '', address = '', ...words] = row.split(' ');
  const [path = '', query] = splitAt('?', address);
  const form = words.find(word => word.startsWith('form:'))?.slice('form:'.length);
  const isBasic = words.includes('basic');
  const headers = words.filter(word => /^[A-Z]/.test(word));
  const body = words.filter(word => !/^[A-Z]|^form:|^bare$|^basic$/.test(word));
  return {
    name,
    method,
    path,
    isBasic,
    parameters: [
      ...Array.from(path.matchAll(/\{(\w+)\}/g), ([, wire = '']) => parameter('path', wire, true)),
      ...listed('query', query),
      ...listed('form', form),
      ...(isBasic || words.includes('bare') ? [] : commonHeaders).map(wire => parameter('header', wire)),
      ...headers.map(wire => parameter('header', wire)),
      ...body.map(wire => parameter('body', wire)),
    ],
  };
};

const listed = (place: 'query' | 'form', names = '') =>
  names
    .split('&')
    .filter(Boolean)
    .map(name => parameter(place, name.replace('?', ''), !name.endsWith('?')));

const parameter = (place: Parameter['place'], wire: string, isRequired = false): Parameter => ({
  place,
  wire,
  property: propertyName(wire),
  isRequired,
});

const propertyName = (wire: string) =>
  wire
    .replace(/^./, first => first.toLowerCase())
    .replace(/[-_](.)/g, (_, next: string) => next.toUpperCase());

const splitAt = (mark: string, text: string) => {
  const at = text.indexOf(mark);
  return at < 0 ? [text] : [text.slice(0, at), text.slice(at + 1)];
};
