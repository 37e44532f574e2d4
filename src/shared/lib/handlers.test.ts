/*
 * Looks handlers up by key, so two separate objects with id 2 must get the identical function.
 */
import {makeHandleResolver} from './handlers';

test('an item keeps its handler, also when it comes as a new object', () => {
  const handle = jest.fn();
  const resolve = makeHandleResolver([{id: 1}, {id: 2}], ({id}) => id, handle);
  expect(resolve({id: 2})).toBe(resolve({id: 2}));
  resolve({id: 2})();
  expect(handle).toHaveBeenCalledWith({id: 2});
});
