import {allSettled, createEmptyPromise, sequentialSettled} from './promises';

test('all outcomes come in order, whatever they are', async () => {
  expect(await allSettled([Promise.resolve(1), Promise.reject('no'), 3])).toEqual([
    {status: 'fulfilled', value: 1},
    {status: 'rejected', reason: 'no'},
    {status: 'fulfilled', value: 3},
  ]);
});

test('a job starts only when the one before it has failed or succeeded', async () => {
  const [first, {reject}] = createEmptyPromise<string>();
  const second = jest.fn(async () => 'second');
  const outcomes = sequentialSettled([() => first, second]);
  await Promise.resolve();
  expect(second).not.toHaveBeenCalled();
  reject('late');
  expect(await outcomes).toEqual([
    {status: 'rejected', reason: 'late'},
    {status: 'fulfilled', value: 'second'},
  ]);
});
