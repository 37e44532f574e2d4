/*
 * Builds an OpenAPI document once, when the module loads, from the shared table of operations.
 * Each operation becomes a row, which is joined with its summary, its examples, its refusals and
 * whatever else is described of it. The rows are sorted and then gathered by path. Parameters and
 * schemas are mostly given as references into `components`, which is filled from the same rows, so
 * both sides must use the same names.
 */
import {operations} from '@/shared/api/operations';
import {type Operation, type Parameter, readOperation} from '@/shared/api/read-operation';
import {examples} from './examples';
import {type Described, described, type OperationName, summaries} from './operations';
import {common, errorBody, ofAccounts, type Refusals} from './refusals';
import {reference, schemasOf} from './schemas';

type Row = Operation & {name: OperationName; tag: string};

/**
 * A group called 'AuthorizationApi' would get the tag 'Authorization', the one that `securityOf`
 * looks for.
 */
const rows = Object.entries(operations).flatMap(([group, ofGroup]) =>
  Object.entries(ofGroup).map(
    ([name, row]): Row => ({
      ...readOperation(name, row),
      name: name as OperationName,
      tag: group.replace('Api', ''),
    }),
  ),
);

/**
 * Each operation gets these in this order, whether or not its row names them.
 */
const commonHeaders = [
  'Accept-Language',
  'X-App-Version',
  'X-Device-Id',
  'X-Device-Name',
  'X-OS-Version',
  'X-Platform',
  'X-Timezone',
];

const placed = (row: Row, place: Parameter['place']) =>
  row.parameters.filter(parameter => parameter.place === place);

/**
 * A query parameter with a text in `offered` is written out in place and required; the others are
 * references.
 */
const parametersOf = (row: Row, {offered, isQueryLast, takesContentType}: Described) => {
  const query = placed(row, 'query').map(({wire}) =>
    offered?.[wire]
      ? {
          schema: wire === 'period' ? reference('PeriodType') : {type: 'string'},
          in: 'query',
          name: wire,
          description: offered[wire],
          required: true,
        }
      : shared(wire),
  );
  // Of the row's own headers only the two named below are added. Another one would have to join
  // that list and the one in `sharedParameters`.
  const own = placed(row, 'header').map(({wire}) => wire);
  const headers = [
    ...commonHeaders,
    ...(takesContentType ? ['Content-Type'] : []),
    ...own.filter(wire => ['X-Captcha-Token', 'X-App-Name'].includes(wire)),
  ].map(shared);
  return isQueryLast ? [...headers, ...query] : [...query, ...headers];
};

const shared = (wire: string) => ({$ref: `#/components/parameters/${wire}`});

const emptyBody = {schema: {type: 'object', properties: {}}};

/** Two operations are described with media types that nobody sends. */
const oddBodies: Partial<Record<OperationName, (json: object) => object>> = {
  postV1Logout: json => ({
    description: '',
    content: {
      'application/json': json,
      'text/html': json,
      'application/xml': emptyBody,
      'multipart/form-data': emptyBody,
    },
  }),
  postV1AccessRecoveryCompletion: json => ({
    description: '',
    content: {
      'application/json': {
        ...json,
        examples: {'example-1': {value: {recoveryToken: 'string', password: 'string'}}},
      },
      'application/xml': emptyBody,
    },
  }),
};

/**
 * Serves both the reference to a body and the list of schemas to include, so that the two meet:
 * 'createRoom' gives 'CreateRoom' in both.
 */
const schemaName = (body: string) => body.replace(/^./, first => first.toUpperCase());

const bodyOf = (row: Row) => {
  const [body] = placed(row, 'body');
  const form = placed(row, 'form');
  // Form fields go before a body: if a row has any, its body isn't looked at.
  if (form.length) {
    const properties = Object.fromEntries(form.map(({wire}) => [wire, {type: 'string'}]));
    return {content: {'multipart/form-data': {schema: {type: 'object', properties}}}};
  }
  if (!body) return undefined;
  const json = {schema: reference(schemaName(body.wire))};
  return oddBodies[row.name]?.(json) ?? {content: {'application/json': json}};
};

const successOf = ({name}: Row, {answer}: Described) => {
  // The operation goes first, so two operations with one schema can show different examples.
  const example = examples[name] ?? examples[answer ?? ''];
  if (!answer && !example) return {description: 'OK'};
  return {
    description: 'OK',
    content: {
      'application/json': {
        schema: answer ? reference(answer) : {type: Array.isArray(example) ? 'array' : 'object'},
        ...(example !== undefined && {examples: {'example-1': {value: example}}}),
      },
    },
  };
};

const refusalsOf = ({name}: Row, {refusals = 'R', changes = {}}: Described): Refusals => {
  // A copy, because operations share these tables and the loop below writes to it.
  const table = {...(ofAccounts[name] ?? common[refusals])};
  for (const [status, description] of Object.entries(changes)) {
    // A text replaces the whole refusal, so its schemas and reasons fall back to the defaults; a
    // status without a text is removed.
    if (description) table[Number(status)] = {description};
    else delete table[Number(status)];
  }
  return table;
};

const responsesOf = (row: Row, about: Described) => {
  const refusals = Object.entries(refusalsOf(row, about)).map(
    ([status, {description, schemas = ['ErrorModel'], reasons = {}}]) => {
      const choice = schemas.map(reference);
      // A list of reasons is numbered from 1, as 'example-1' and 'example-2', while a record keeps
      // its own names.
      const named = Array.isArray(reasons)
        ? reasons.map((reason, at) => [`example-${at + 1}`, reason] as const)
        : Object.entries(reasons);
      const bodies = named.map(([name, reason]) => [name, {value: errorBody(reason)}]);
      const json = {
        schema: choice.length > 1 ? {oneOf: choice} : choice[0],
        ...(bodies.length > 0 && {examples: Object.fromEntries(bodies)}),
      };
      return [status, {description, content: {'application/json': json}}];
    },
  );
  return {200: successOf(row, about), ...Object.fromEntries(refusals)};
};

/**
 * Names the scheme both in the operations and in `securitySchemes`, where the two must be equal.
 */
const BEARER = 'Authorization: Bearer';

/** Anybody may ask for these; two say nothing of it. */
const securityOf = ({name, tag}: Row) => {
  // An empty `security` list says that no scheme is needed; here the key itself is left out.
  if (name === 'postV1AccessRecovery' || name === 'postV1AccessRecoveryCompletion') return {};
  return {security: tag === 'Authorization' ? [] : [{[BEARER]: []}]};
};

const operationOf = (row: Row) => {
  // An operation that isn't described gets the defaults: the refusals 'R', no answer schema, and
  // the query before the headers.
  const about = described[row.name] ?? {};
  const requestBody = bodyOf(row);
  return {
    summary: summaries[row.name],
    operationId: row.name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`),
    parameters: parametersOf(row, about),
    ...(requestBody && {requestBody}),
    responses: responsesOf(row, about),
    tags: [row.tag],
    ...securityOf(row),
    ...(row.name === 'getV1DevicesInstruction' && {deprecated: true}),
  };
};

/**
 * These paths get no `parameters` key at all; others have one, even if it is empty.
 */
const withoutParameters = [
  '/v1/devices/kettle/programs',
  '/v1/devices/connections',
  '/v1/devices/categories',
  '/v1/devices/managedByGateway',
  '/v1/devices/history',
];

type PathItem = {parameters?: object[]} & {
  [Method in 'get' | 'post' | 'put' | 'delete']?: ReturnType<typeof operationOf>;
};

const pathsOf = (listed: Row[]) => {
  const paths: Record<string, PathItem> = {};
  for (const row of listed) {
    const parameters = placed(row, 'path').map(({wire}) => shared(wire));
    // The first row of a path brings its parameters, and later rows only add their method. The
    // path keeps the place of that first row, so the order of rows is the order of paths.
    const item = paths[row.path] ?? (withoutParameters.includes(row.path) ? {} : {parameters});
    paths[row.path] = {...item, [row.method.toLowerCase()]: operationOf(row)};
  }
  return paths;
};

const order = Object.keys(described);
/**
 * Operations that aren't described share the last place, and as sorting is stable they keep the
 * order of the table among themselves.
 */
const place = ({name}: Row) => (order.includes(name) ? order.indexOf(name) : order.length);

/**
 * Each name gets one definition: where several rows use it, `Object.fromEntries` keeps the last,
 * with its place and whether it is required.
 */
const sharedParameters = () => {
  const headers = [...commonHeaders, 'Content-Type', 'X-Captcha-Token', 'X-App-Name'];
  const others = rows.flatMap(row => [...placed(row, 'path'), ...placed(row, 'query')]);
  return Object.fromEntries([
    ...headers.map(name => [name, {in: 'header', name, schema: {type: 'string'}}]),
    ...others.map(({wire: name, place: where, isRequired: required}) => [
      name,
      {in: where, name, required, schema: {type: 'string'}},
    ]),
  ]);
};

/** The cloud's operations as an OpenAPI document, for the developer tool and for mock servers. */
export const apiDescription = {
  openapi: '3.0.0',
  'x-stoplight': {id: 'k4v9x2m7qd1zt'},
  info: {title: 'openapi-auth-service', version: '1.0'},
  servers: [{url: 'http://localhost:3000'}],
  paths: pathsOf([...rows].sort((a, b) => place(a) - place(b))),
  components: {
    schemas: schemasOf(rows.flatMap(row => placed(row, 'body').map(({wire}) => schemaName(wire)))),
    parameters: sharedParameters(),
    securitySchemes: {[BEARER]: {type: 'http', scheme: 'bearer'}},
  },
};
