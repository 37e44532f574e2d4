import {choose, createQueryString, getExamples, parseQueryString} from './prefer';

const json = (...names: string[]) => ({
  content: {'application/json': {examples: Object.fromEntries(names.map(name => [name, {}]))}},
});
const responses = {
  200: json('example-1'),
  204: {},
  400: json('CaptchaTokenInvalid', 'ValidationError'),
  408: json('example-1'),
  500: {content: {'application/json': {}, 'text/html': {examples: {late: {}}}}},
};

test.each([
  [{code: '400'}, 'code=400'],
  [{example: 'ValidationError', code: '400'}, 'example=ValidationError,code=400'],
  [{example: 'ValidationError', code: '200'}, 'code=200'],
  [{example: 'example-1', code: '408'}, 'example=example-1,code=408'],
  [{example: 'example-1', code: '204'}, 'code=204'],
])('choosing %j asks for "%s"', (choice, text) => {
  expect(choose(responses, choice)).toBe(text);
});

test.each([
  ['400', ['CaptchaTokenInvalid', 'ValidationError']],
  ['204', []],
  ['500', []],
  ['constructor', []],
  [undefined, []],
])('status %s has the examples %j', (code, names) => {
  expect(getExamples(responses, code)).toEqual(names);
});

test('the header is read as it is written, and as a person may write it', () => {
  expect(parseQueryString('code=200, example=example-1')).toEqual({code: '200', example: 'example-1'});
  expect(parseQueryString('code')).toEqual({code: undefined});
  expect(createQueryString({example: 'example-1', code: '200'})).toBe('example=example-1,code=200');
});
