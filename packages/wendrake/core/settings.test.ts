import {readSettings, templateOf, updateMockServer, updateTemplate} from './settings';

const none = {paths: {}, servers: {}};
const limit = {in: 'query', name: 'limit', value: '1'};
const template = (enabled: boolean, parameters: object[] = []) => ({enabled, enabledMock: false, parameters});

test.each([
  ['nothing', undefined, none],
  ['a list', [1], none],
  ['a record without its parts', {}, none],
  [
    'a part that is no record',
    {paths: 5, servers: {dev: {domain: 'http://a'}}},
    {...none, servers: {dev: {domain: 'http://a'}}},
  ],
  [
    'broken parts among sound ones',
    {paths: {'/v1/rooms': {get: {enabled: true, parameters: [limit, {name: 'x'}, null]}, post: 'all'}}},
    {...none, paths: {'/v1/rooms': {get: template(true, [limit]), post: template(false)}}},
  ],
])('of %s in the store the tool takes what reads as settings', (_what, kept, settings) => {
  expect(readSettings(kept)).toEqual(settings);
});

test('a change goes to its operation or scheme, and the rest stays', () => {
  const first = updateTemplate('/v1/rooms', 'get', template => ({...template, enabled: true}))(none);
  const second = updateTemplate('/v1/rooms', 'post', template => ({...template, enabledMock: true}))(first);
  const last = updateMockServer('dev', server => ({...server, domain: ''}))(second);

  expect(templateOf(last, '/v1/rooms', 'get')).toEqual({enabled: true});
  expect(templateOf(last, '/v1/rooms', 'post')).toEqual({enabledMock: true});
  expect(templateOf(last, '/v1/devices', 'get')).toBeUndefined();
  expect(last.servers).toEqual({dev: {domain: ''}});
});
