/*
 * Checks the finished OpenAPI document as its reader would see it: the order of paths, the
 * references, the statuses and examples of an operation, and the texts of parameters and errors.
 * One test also runs the app's own readers over the described examples, so that the document and
 * the app stay in agreement. The small helpers at the top give an empty object for what isn't
 * there, so a missing path shows up as a failed comparison and not as a thrown error.
 */
import {answers} from '@/shared/api/answers';
import {apiDescription} from '.';

const {paths, components} = apiDescription;
const operationsOf = (path: string) => paths[path] ?? {};
const examplesOf = (answer: object | undefined) => {
  const {content} = answer as {content?: Record<string, {examples?: Record<string, {value: object}>}>};
  return content?.['application/json']?.examples ?? {};
};

test('the operations that testers look for come first, then all others of the cloud', () => {
  const listed = Object.keys(paths);
  expect(listed.slice(0, 3)).toEqual(['/v1/login', '/v1/registration', '/v1/registration/confirmation']);
  // Counted from 0, so 26 paths stand before this one.
  expect(listed.indexOf('/v1/devices/history')).toBe(26);
  expect(listed).toContain('/v1/recipes/searchRecipe');
});

test('every reference leads somewhere', () => {
  // Searching the JSON text finds references at any depth. '#/components/schemas/ErrorModel' gives
  // the kind 'schemas' and the name 'ErrorModel'.
  const references = [...JSON.stringify(apiDescription).matchAll(/"#\/components\/(\w+)\/([^"]+)"/g)];
  const lost = references.filter(
    ([, kind, name]) => !Object.hasOwn(components[kind as 'schemas'], name ?? ''),
  );
  // Without this, a pattern that matched nothing would let the test pass.
  expect(references.length).toBeGreaterThan(500);
  expect(lost).toEqual([]);
});

test.each([
  ['/v1/login', 'post', 200, ['example-1']],
  ['/v1/login', 'post', 422, ['LoginOrPassworIncorrect', 'PersonalDataConsentError']],
  ['/v1/registration', 'post', 418, []],
  ['/v1/logout', 'post', 200, []],
  ['/v1/access-recovery/confirmation', 'post', 404, ['example-1', 'example-2']],
  ['/v1/notifications', 'get', 200, []],
  ['/v1/notifications', 'get', 408, ['example-1']],
] as const)('%s (%s) answers %i with the examples %j', (path, method, status, names) => {
  expect(Object.keys(examplesOf(operationsOf(path)[method]?.responses[status]))).toEqual(names);
});

test.each([
  ['/v1/login', 'post', '200 400 408 409 422 500 520'],
  ['/v1/devices', 'get', '200 400 401 403 404 408 500'],
  ['/v1/profile', 'put', '200 401 403 404 408 500'],
  ['/v1/notifications/focus', 'get', '200 400 404 408 500 520'],
] as const)('%s (%s) has the answers %s', (path, method, statuses) => {
  // Keys that are whole numbers come out of an object in ascending order, so the statuses are
  // sorted however they were put in.
  expect(Object.keys(operationsOf(path)[method]?.responses ?? {}).join(' ')).toBe(statuses);
});

/** Described by a schema alone. */
const withoutExample = [
  'get-v1-devices-categories',
  'get-v1-notifications',
  'get-v1-notifications-check',
  'get-v1-notifications-focus',
];

test.each(Object.entries(answers))(
  'the app can use all of the success that %s is answered with',
  (name, read) => {
    // The same rule as in the description: 'getV1DevicesCategories' becomes
    // 'get-v1-devices-categories'.
    const operationId = name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);
    const described = Object.values(paths).flatMap(({get, post}) => [get, post]);
    const success = described.find(operation => operation?.operationId === operationId)?.responses[200];
    const body = examplesOf(success)['example-1']?.value ?? '';
    const used = read(body);
    // Without an example the reader gets an empty body, and it must give undefined for just the
    // operations listed above.
    expect(used === undefined).toBe(withoutExample.includes(operationId));
    // A list or record that the reader drops makes the counts differ: a body {devices: [{…}]} has
    // 3 opening brackets, and what is read from it must have 3 too.
    if (body && used) expect(records(used)).toBe(records(body));
  },
);

/** How many lists and records there are in a body. */
const records = (body: object) => JSON.stringify(body).match(/[[{]/g)?.length;

test('parameters stand in the order of the request, those to fill in with their text', () => {
  const namesOf = (path: string, method: 'get' | 'delete') =>
    operationsOf(path)[method]?.parameters.map(parameter =>
      '$ref' in parameter ? parameter.$ref.split('/').pop() : `${parameter.name}: ${parameter.description}`,
    );
  expect(namesOf('/v1/devices', 'delete')?.slice(0, 2)).toEqual(['id: id устройства', 'Accept-Language']);
  // Skips six of the seven common headers; the seventh shows that the query follows them here,
  // while above it comes first.
  expect(namesOf('/v1/anthropometrics', 'get')?.slice(6)).toEqual([
    'X-Timezone',
    'startDate: Начало периода',
    'endDate: Конец периода',
    'period: Тип периода (неделя, месяц, год)',
  ]);
});

test('an error is described as the cloud sends it', () => {
  const recovery = operationsOf('/v1/access-recovery/confirmation').post?.responses[422];
  expect(examplesOf(recovery)['example-1']?.value).toEqual({
    code: 'OtpMismatchError',
    message: 'string',
    debug: 'string',
    payload: {otpAttemptsRemain: 3},
  });
  // The reasons of this refusal have names of their own, so its example is found by name and not
  // as 'example-1'.
  const login = operationsOf('/v1/login').post?.responses[422];
  expect(examplesOf(login).LoginOrPassworIncorrect?.value).toEqual({
    code: 'LoginOrPasswordIncorrect',
    message: 'Неверный логин или пароль',
    debug: 'string',
  });
});
