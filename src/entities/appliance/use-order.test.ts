/*
 * Runs `useOrder` over a fake link and checks what goes to the appliance, which callbacks follow
 * and how many snacks are left. Each test opens its own page with `openPage`, whose one answer
 * decides the ending. The snack store is shared by the whole module, so the failing cases call
 * `cancelSnack` before they count.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {Link} from '@/entities/link';
import {fakeScreen} from '@/shared/lib/navigation/fake-screen';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {useOrder} from './use-order';

const openPage = (answer: object | null, carrier: Link['carrier'] = 'bluetooth') => {
  const send = jest.fn(async () => answer);
  const link = {carrier, send, keep: () => () => undefined} as Partial<Link> as Link;
  const onDone = jest.fn();
  const goOn = jest.fn();
  const {wrapper, cover} = fakeScreen();
  const onRefused = jest.fn();
  const steps = async (minutes: number) => [{send: 'SetTimer', values: {minutes}, needs: 'noError' as const}];
  const {result, unmount} = renderHook(() => useOrder({link, steps, onDone, onRefused}), {wrapper});
  return {send, onDone, onRefused, goOn, cover, unmount, page: () => result.current};
};

test('a page is busy until the appliance has obeyed', async () => {
  const {send, onDone, page} = openPage({});
  let order: Promise<void> | undefined;
  act(() => {
    order = page().order(5);
    // No render comes between the two presses, so only the refs can stop this one.
    page().order(5);
  });
  expect(page().isUnderWay).toBe(true);
  await act(() => order);
  expect(send).toHaveBeenCalledWith('SetTimer', {minutes: 5});
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(page().isUnderWay).toBe(false);
});

test('a double tap on what is refused at once sends it once', async () => {
  const {send, page} = openPage({error: 1});
  await act(() => page().order(5));
  // The first order has ended and `isBusy` is false again, so it is the time since `pressedAt`
  // that stops this one.
  await act(() => page().order(5));
  expect(send).toHaveBeenCalledTimes(1);
});

test('whoever leaves at once has the order carried out and kept, and is taken nowhere', async () => {
  const {send, onDone, goOn, cover, page, unmount} = openPage({});
  const {order} = page();
  cover(true);
  unmount();
  // `onDone` is called directly, `goOn` through `whenOnTop`, which does not run it for a covered
  // page.
  await order(5, goOn);
  expect(send).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledWith(5);
  expect(goOn).not.toHaveBeenCalled();
});

// The numbers are the calls of `onRefused` and the snacks: silence is no refusal, so it does not
// move the page on.
test.each([
  ['is silent', 'bluetooth', null, 0, 1],
  ['says no', 'bluetooth', {error: 1}, 1, 1],
  ['is out of reach of the cloud, which has said so', 'cloud', null, 0, 0],
] as const)('an order fails: the appliance %s (%s)', async (_what, carrier, answer, refusals, messages) => {
  cancelSnack();
  const {onDone, onRefused, page} = openPage(answer, carrier);
  await act(() => page().order(5));
  expect(onDone).not.toHaveBeenCalled();
  expect(onRefused).toHaveBeenCalledTimes(refusals);
  expect($notifications.getState()).toHaveLength(messages);
});
