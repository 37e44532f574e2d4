/*
 * Drives the hub with mocked subscribers, whose answers say whether they take a push, and checks
 * which pushes are kept for those who subscribe later.
 */
import {createPushHub} from './push-hub';

const push = (id: string) => ({id, title: '', body: ''});

const subscriber = (takes = true) => ({
  onReceive: jest.fn(async () => takes),
  onOpen: jest.fn(async () => takes),
});

test('a push that nobody takes waits for the first who does, and for no one after', async () => {
  const hub = createPushHub();
  const [deaf, failing, router, late] = [subscriber(false), subscriber(), subscriber(), subscriber()];
  failing.onOpen.mockRejectedValue(new Error('no way there'));
  hub.subscribe(deaf);
  await hub.dispatch('onOpen', push('overtaken'));
  // One push is kept for each way, so 'pressed' replaces 'overtaken', while 'came later' waits
  // beside it under `onReceive`.
  await hub.dispatch('onOpen', push('pressed'));
  await hub.dispatch('onReceive', push('came later'));

  for (const one of [failing, router, late]) {
    hub.subscribe(one);
    // Lets the offer to this one settle before the next subscribes: otherwise the push would still
    // be waiting and `late` would get it too.
    await Promise.resolve().then(() => new Promise(setImmediate));
  }
  expect(router.onOpen.mock.calls).toEqual([[push('pressed')]]);
  expect(failing.onReceive.mock.calls).toEqual([[push('came later')]]);
  expect(late.onOpen).not.toHaveBeenCalled();
});

test('whoever has gone hears of nothing', async () => {
  const hub = createPushHub();
  const gone = subscriber();
  hub.subscribe(gone)();
  await hub.dispatch('onOpen', push('pressed'));
  expect(gone.onOpen).not.toHaveBeenCalled();
});
