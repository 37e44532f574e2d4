/*
 * Queues a slow, a failing and a quick task at once; `done` shows whether the quick one overtook
 * the slow one or was lost behind the failure.
 */
import {createQueue} from './queue';

test('tasks run in the order in which they came, also behind one that fails', async () => {
  const inTurn = createQueue();
  const done: string[] = [];
  const slow = inTurn(async () => {
    await new Promise(setImmediate);
    done.push('slow');
  });
  const failing = inTurn(() => Promise.reject(new Error('refused')));
  const last = inTurn(async () => done.push('last'));
  await expect(failing).rejects.toThrow('refused');
  await Promise.all([slow, last]);
  expect(done).toEqual(['slow', 'last']);
});
