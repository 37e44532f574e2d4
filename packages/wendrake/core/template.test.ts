import type {TemplateSettings} from './settings';
import {
  addParameter,
  changeValue,
  deleteParameter,
  switchInterceptor,
  switchMock,
  unionParameters,
} from './template';

test.each([
  [{}, switchMock(true), {enabled: true, enabledMock: true}],
  [{enabled: true, enabledMock: true}, switchMock(false), {enabled: true, enabledMock: false}],
  [{enabled: false}, switchMock(false), {enabled: false, enabledMock: false}],
  [{enabled: true, enabledMock: true}, switchInterceptor(false), {enabled: false, enabledMock: true}],
])('of the two switches the mock server needs the interceptor: %j', (before, change, after) => {
  expect(change(before)).toEqual(after);
});

const id = (value: string, place: 'query' | 'header' = 'query') => ({in: place, name: 'id', value});

test('of several parameters alike the first is changed, shown and deleted', () => {
  const two: TemplateSettings = addParameter('query', 'id', 'b')({parameters: [id('h', 'header'), id('a')]});
  const shown = ({parameters}: TemplateSettings) => unionParameters([], parameters).map(({value}) => value);

  expect(changeValue('query', 'id', 'c')(two).parameters).toEqual([id('h', 'header'), id('c'), id('b')]);
  expect(shown(two)).toEqual(['h', 'a']);
  expect(shown(deleteParameter('query', 'id')(two))).toEqual(['h', 'b']);
  expect(deleteParameter('path', 'id')(two)).toEqual(two);
});

test('described parameters come first, with their values; references are passed over', () => {
  const described = {in: 'query', name: 'id', description: 'id устройства', required: true};
  const entries = unionParameters(
    [{$ref: '#/components/parameters/X-Timezone'}, described],
    [id('h', 'header'), id('7')],
  );
  expect(entries).toEqual([
    {...described, value: '7'},
    {...id('h', 'header'), custom: true},
  ]);
});
