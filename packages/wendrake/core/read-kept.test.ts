import {readKept} from './read-kept';

const fail = () => {
  throw new Error('The store cannot be read');
};

test.each([
  ['a record', () => '{"enabled":true}', {enabled: true}],
  ['nothing', () => null, {}],
  ['text that is no JSON', () => '{"enabled":', {}],
  ['a list', () => '[true]', {}],
  ['null', () => 'null', {}],
  ['what cannot be read', fail, {}],
])('%s in the store counts as no more than it is', (_what, get, record) => {
  expect(readKept({get, set: () => undefined}, 'key')).toEqual(record);
});
