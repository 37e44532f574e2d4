/*
 * Checks the order of the groups and of the tags inside them.
 */
import {transformData} from './transform-data';

// Each tag's id is its position, so group 7, found at positions 0 and 3, must come out as `[0,
// 3]`.
test('tags stand in groups, in the order in which each group comes first; those of none have one too', () => {
  const tags = [7, 3, undefined, 7].map((GroupID, ID) => ({ID, GroupID}));
  expect(transformData(tags).map(group => group.map(({ID}) => ID))).toEqual([[0, 3], [1], [2]]);
});
