/*
 * Checks that the search goes through each scheme separately and keeps a section even when it has
 * no paths.
 */
import {createSections} from './create-sections';

const specification = {paths: {'/v1/devices': {}, '/v1/devices/history': {}, '/v1/rooms': {}}};
const schemes = ['dev', 'prod'].map(name => ({name, specification}));

// Letter case doesn't matter, but a trailing space does: no path contains "devices ".
test.each([
  ['', ['/v1/devices', '/v1/devices/history', '/v1/rooms']],
  ['DEVICES', ['/v1/devices', '/v1/devices/history']],
  ['devices ', []],
])('the search for "%s" finds the same under each scheme', (query, paths) => {
  const found = createSections(schemes, query);
  expect(found.map(({title, data}) => [title, data.map(({path}) => path)])).toEqual([
    ['dev', paths],
    ['prod', paths],
  ]);
});
