import {act, renderHook} from '@testing-library/react-native';
import {cleanState, createState, type TuyaDeviceState} from '../device-state';
import {TuyaSDK} from '../sdk';
import {fakeDevice} from './fake-reading';
import {tuyaFamily} from './tuya-family';

const useLamp = tuyaFamily({
  dataPoints: {power: 'switch', warmth: ['warmth', 'warmth_v2'], colour: 'colour'},
  derive: ({isOnline, values}) => ({isOnline, isLit: values?.power === true}),
  commands: {
    light: (isOn: boolean) => ({power: isOn}),
    warm: (degrees: number) => ({warmth: degrees}),
    paint: (colour: string) => ({power: true, colour}),
  },
  encode: {
    warmth: (degrees, {code, property}) =>
      property?.type === 'enum' && degrees ? `${code}:${degrees}` : degrees,
  },
  pauses: {power: 1000},
});

const sent = () => jest.mocked(TuyaSDK.device.send).mock.calls.map(([{command}]) => command);

const renderDevice = (...device: Parameters<typeof fakeDevice>) => {
  act(() => void createState(fakeDevice(...device) as TuyaDeviceState));
  return renderHook(() => useLamp({tuyaDeviceId: 'device'}));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(TuyaSDK.device, 'send').mockResolvedValue();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  act(() => void cleanState());
});

test('a command goes out by data-point id, in the form that the device wants, without what it lacks', () => {
  const {current} = renderDevice({warmth: '', warmth_v2: ''}, {}, {warmth_v2: {type: 'enum'}}).result;
  expect(current.dpMap).toEqual({warmth: 'warmth_v2'});
  current.commands.warm(20);
  current.commands.light(true);
  current.commands.warm(Number.NaN);
  expect(sent()).toEqual([{2: 'warmth_v2:20'}]);
});

test('of the orders that come too fast, the first and the last are sent, also when the page goes meanwhile', () => {
  const {result, unmount} = renderDevice({switch: false, colour: ''});
  const {light} = result.current.commands;
  [true, false, true, false].forEach(isOn => void light(isOn));
  expect(sent()).toEqual([{1: true}]);
  jest.advanceTimersByTime(1000);
  expect(sent()).toEqual([{1: true}, {1: false}]);
  light(true);
  unmount();
  jest.advanceTimersByTime(2000);
  expect(sent()).toEqual([{1: true}, {1: false}, {1: true}]);
});

test('a device that nobody has read shows nothing, and is sent nothing', () => {
  const {result} = renderHook(() => useLamp({tuyaDeviceId: ''}));
  result.current.commands.warm(20);
  expect(result.current).toMatchObject({isOnline: false, isLit: false, dpMap: {}});
  expect(result.current.utils.mapScheduleFormToDPPayload({power: true})).toBeUndefined();
  expect(sent()).toEqual([]);
});

test('what a timer sets is written by data-point id, and read back', () => {
  const {utils} = renderDevice({colour: '', switch: false}).result.current;
  const dataPoints = utils.mapScheduleFormToDPPayload({power: true, warmth: 5});
  expect(dataPoints).toEqual({2: true});
  expect(utils.mapScheduleDPPayloadToForm({2: true, 9: 1})).toEqual({power: true});
});

test('an order that does not leave fails nothing but itself', async () => {
  jest.mocked(TuyaSDK.device.send).mockRejectedValue(new Error('offline'));
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  await renderDevice({warmth: 1}).result.current.commands.warm(20);
  expect(warn.mock.calls).toEqual([[expect.stringContaining('offline')]]);
});
