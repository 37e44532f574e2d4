import {WendrakeConfiguration} from './configuration';
import {resolveRequest} from './resolve-request';
import type {TemplateSettings} from './settings';

const specification = {
  paths: {
    '/v1/products/{productId}': {get: {responses: {}}},
    '/v1/products/my': {get: {responses: {}}},
  },
};
const configuration = WendrakeConfiguration.create({
  domain: 'http://mock:3000',
  headers: {Accept: 'application/json'},
  queryParams: {__dynamic: false},
}).addScheme({name: 'stage', specification});

const resolve = (
  template: TemplateSettings,
  {
    url = 'https://cloud/v1/products/7?limit=5',
    path = '/v1/products/{productId}',
    domain = '',
    body = undefined as unknown,
  } = {},
) =>
  resolveRequest(
    {method: 'GET', url, body},
    {
      configuration,
      environment: 'stage',
      settings: {paths: {[path]: {get: template}}, servers: domain ? {stage: {domain}} : {}},
    },
  );

const header = (name: string, value = 'x') => ({in: 'header', name, value}) as const;
const query = (name: string, value: string) => ({in: 'query', name, value}) as const;

test('without the interceptor a request is untouched, whatever the mock switch says', () => {
  expect(resolve({enabledMock: true, parameters: [header('X-Test')]})).toBeNull();
});

test('the stored values go into a request to the cloud, written as an address can hold them', () => {
  const parameters = [query('limit', '1&offset=2'), {in: 'path', name: 'productId', value: '../7?'} as const];
  expect(
    resolve({enabled: true, parameters: [...parameters, header('X-Test'), query('limit', '9')]}),
  ).toEqual({
    url: 'https://cloud/v1/products/..%2F7%3F?limit=1%26offset%3D2',
    headers: {'X-Test': 'x'},
  });
});

test.each(['', '.', '..'])('the value "%s" does not make the path another one', value => {
  const parameters = [{in: 'path', name: 'productId', value} as const];
  expect(resolve({enabled: true, parameters})?.url).toBe('https://cloud/v1/products/7?limit=5');
});

test('headers that cannot be sent are left out', () => {
  const parameters = [
    header(''),
    header('X Test'),
    header('Имя'),
    header('X-Name', 'Анна'),
    header('X-Lines', 'a\nb'),
    header('X-Empty', ''),
  ];
  expect(resolve({enabled: true, parameters})?.headers).toEqual({'X-Empty': ''});
});

test('a mock server gets a placeholder in place of the token, at the address that the tester gave last', () => {
  const mocked = {enabled: true, enabledMock: true, parameters: [header('Prefer', 'code=200')]};
  expect(resolve(mocked)).toEqual({
    url: 'http://mock:3000/v1/products/7?limit=5&__dynamic=false',
    headers: {Authorization: 'Bearer mock', Accept: 'application/json', Prefer: 'code=200'},
  });
  expect(resolve(mocked, {domain: 'http://other/api/'})?.url).toMatch('http://other/api/v1/products/7?');
});

test('a mock server gets no secret in an address or a body either; the cloud gets both as they are', () => {
  const url = 'https://cloud/v1/products/7?pushToken=t0';
  const body =
    '{"phoneNumber":"7900","password":"p1","connectionPin":"c1","profile":{"logoutToken":"t1","tokens":2}}';
  expect(resolve({enabled: true, enabledMock: true}, {url, body})).toMatchObject({
    url: 'http://mock:3000/v1/products/7?pushToken=mock&__dynamic=false',
    body: '{"phoneNumber":"7900","password":"mock","connectionPin":"mock","profile":{"logoutToken":"mock","tokens":2}}',
  });
  expect(resolve({enabled: true}, {url, body})).toMatchObject({url, body});
});

test('a path that the description names is not taken for another with a value in it', () => {
  expect(resolve({enabled: true}, {url: 'https://cloud/v1/products/my'})).toBeNull();
  expect(
    resolve({enabled: true}, {url: 'https://cloud/v1/products/my', path: '/v1/products/my'}),
  ).not.toBeNull();
});
