/*
 * Drives the hook through a fake peripheral: the check settles, the monitors fail, and the count
 * of calls to `monitor` shows whether another channel was opened.
 */
import {act, renderHook} from '@testing-library/react-native';
import {createFakePeripheral} from '../fake-central';
import {useUART} from './use-uart';

jest.mock('@/shared/platform/bluetooth', () => ({bluetooth: {cancelTransaction: () => undefined}}));

test('a channel that has failed stays failed: drawing the page opens no other', async () => {
  const {peripheral, failMonitors} = createFakePeripheral();
  const monitor = jest.spyOn(peripheral, 'monitor');
  const {result, rerender} = renderHook(() => useUART(peripheral));
  await act(async () => undefined);
  expect(result.current.isExist).toBe(true);
  await act(async () => failMonitors());
  // `uartOf` replaces a channel that is "gone", so a hook that asked it at each drawing would
  // raise the count here.
  for (let i = 0; i < 3; i++) await act(async () => rerender({}));
  expect(monitor).toHaveBeenCalledTimes(1);
  expect(result.current.isExist).toBe(false);
});
