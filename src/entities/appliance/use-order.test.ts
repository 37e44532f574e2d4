import {act, renderHook} from '@testing-library/react-native';
import type {Link} from '@/entities/link';
import {$notifications} from '@/shared/lib/snack';
import {useOrder} from './use-order';

const openPage = (answer: object | null) => {
  const send = jest.fn(async () => answer);
  const link = {send, keep: () => () => undefined} as Partial<Link> as Link;
  const onDone = jest.fn();
  const steps = async (minutes: number) => [{send: 'SetTimer', values: {minutes}}];
  const {result, unmount} = renderHook(() => useOrder({link, steps, onDone}));
  return {send, onDone, unmount, page: () => result.current};
};

test('a page is busy until the appliance has obeyed', async () => {
  const {send, onDone, page} = openPage({});
  let order: Promise<void> | undefined;
  act(() => {
    order = page().order(5);
  });
  expect(page().isUnderWay).toBe(true);
  await act(() => order);
  expect(send).toHaveBeenCalledWith('SetTimer', {minutes: 5});
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(page().isUnderWay).toBe(false);
});

test('whoever leaves at once has the order carried out, and is taken nowhere', async () => {
  const {send, onDone, page, unmount} = openPage({});
  const {order} = page();
  unmount();
  await order(5);
  expect(send).toHaveBeenCalledTimes(1);
  expect(onDone).not.toHaveBeenCalled();
});

test('an order that fails says so, and the page stays', async () => {
  const {onDone, page} = openPage(null);
  await act(() => page().order(5));
  expect(onDone).not.toHaveBeenCalled();
  expect($notifications.getState()).toHaveLength(1);
});
