import {act, renderHook} from '@testing-library/react-native';
import {makeHandleResolver, useOneAtATime} from './handlers';

test('an item keeps its handler, also when it comes as a new object', () => {
  const handle = jest.fn();
  const resolve = makeHandleResolver([{id: 1}, {id: 2}], ({id}) => id, handle);
  expect(resolve({id: 2})).toBe(resolve({id: 2}));
  resolve({id: 2})();
  expect(handle).toHaveBeenCalledWith({id: 2});
});

test('a second press does nothing until the first has ended, well or badly', async () => {
  let fail = () => {};
  const ask = jest.fn(() => new Promise((_, reject) => (fail = () => reject(new Error('refused')))));
  const {result} = renderHook(() => useOneAtATime(ask));
  result.current();
  result.current();
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => fail());
  result.current();
  expect(ask).toHaveBeenCalledTimes(2);
});
