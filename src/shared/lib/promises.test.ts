/*
 * Holds the first job open with a promise settled by hand, so that the test can look at the second
 * job before and after the first one fails.
 */
import {createEmptyPromise, sequentialSettled} from './promises';

test('each job waits for the one before, also when that fails', async () => {
  const [first, {reject}] = createEmptyPromise<number>();
  const second = jest.fn(async () => 2);
  const results = sequentialSettled([() => first, second]);
  await Promise.resolve();
  expect(second).not.toHaveBeenCalled();
  reject('lost');
  expect(await results).toEqual([
    {status: 'rejected', reason: 'lost'},
    {status: 'fulfilled', value: 2},
  ]);
});
