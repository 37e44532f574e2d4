/*
 * Checks through useWss that 300 equal weight frames cause no render and that a changed weight
 * causes exactly one.
 */
import {act, renderHook} from '@testing-library/react-native';
import {createFakePeripheral} from '../fake-central';
import {useWss} from './standard-scale';

const id = (short: string) => `0000${short}-0000-1000-8000-00805f9b34fb`;

test('a report that says nothing new draws nothing', async () => {
  const scale = createFakePeripheral({services: {[id('181d')]: [id('2a9d')]}});
  const draw = jest.fn();
  renderHook(() => draw(useWss(scale.peripheral).weight?.value));
  await act(async () => undefined);
  // Flags 2 announces a time; 0xe8, 0x07 is 2024, low byte first. A weight of 200 is 200 / 200 = 1
  // kg.
  const weigh = (weight: number) =>
    act(() => scale.notifyFrom(id('2a9d'), [2, weight, 0, 0xe8, 0x07, 3, 15, 8, 30, 0]));
  weigh(100);
  draw.mockClear();
  for (let report = 0; report < 300; report += 1) weigh(100);
  expect(draw).not.toHaveBeenCalled();
  weigh(200);
  expect(draw.mock.calls).toEqual([[1]]);
});
