/*
 * Runs an invented lamp family through the real order, turn and state code, with only the SDK, the
 * foreground listener, the console and the query client replaced where a test needs it. A test
 * puts a fake device in the shared state, renders the hook, gives commands and compares what
 * reached `send` or what the hook shows. Time is faked, so pauses and waits pass only when a test
 * advances them. State and turns outlive a rendered hook, so each test has to leave both empty for
 * the next.
 */
import {act, renderHook} from '@testing-library/react-native';
import {DEVICES_QUERY_KEYS} from '@/entities/device';
import {queryClient} from '@/shared/api/query';
import {$notifications} from '@/shared/lib/snack';
import {foreground} from '@/shared/platform/foreground';
import type {TuyaDeviceBean} from '@/shared/platform/tuya';
import {setTuyaAuthenticated} from '../account/tuya-auth';
import {cleanState, createState, type TuyaDeviceState, updateDataPoint} from '../device-state';
import {TuyaSDK} from '../sdk';
import {fakeDevice} from './fake-reading';
import {tuyaFamily} from './tuya-family';

/**
 * `power` alone has a pause, so `light` and `paint` take turns with each other while `warm` goes
 * straight out. `warmth` has two codes, to show which one is picked.
 */
const useLamp = tuyaFamily({
  dataPoints: {power: 'switch', warmth: ['warmth', 'warmth_v2'], colour: 'colour'},
  derive: ({isOnline, values}) => ({isOnline, isLit: values?.power === true, warmth: values?.warmth}),
  commands: {
    light: (isOn: boolean) => ({power: isOn}),
    warm: (degrees: number) => ({warmth: degrees}),
    paint: (colour: string) => ({power: true, colour}),
  },
  encode: {
    // NaN is falsy and passes through unchanged, to be dropped before sending; otherwise it would
    // become the text `warmth_v2:NaN` and reach the device.
    warmth: (degrees, {code, property}) =>
      property?.type === 'enum' && degrees ? `${code}:${degrees}` : degrees,
  },
  pauses: {power: 1000},
});

/**
 * The commands of the whole test so far, oldest first, keyed by data-point id.
 */
const sent = () => jest.mocked(TuyaSDK.device.send).mock.calls.map(([{command}]) => command);

/**
 * Ids follow the order of the keys in the state: `{colour: '', switch: false}` makes colour 1 and
 * switch 2.
 */
const renderDevice = (...device: Parameters<typeof fakeDevice>) => {
  act(() => void createState(fakeDevice(...device) as TuyaDeviceState));
  return renderHook(() => useLamp({tuyaDeviceId: 'device'}));
};

/**
 * Speaks for data point 1 only, the first key given to `renderDevice`.
 */
const report = (value: unknown) =>
  act(() => void updateDataPoint({deviceId: 'device', dataPoint: {key: '1', value}}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(TuyaSDK.device, 'send').mockResolvedValue();
});
// The clock runs on while `send` is still mocked, because the end of a pause may send a waiting
// order. A turn left open would hold back the first `power` order of the next test.
afterEach(async () => {
  await act(() => jest.advanceTimersByTimeAsync(30_000)); // the pauses between orders outlast a page
  jest.useRealTimers();
  jest.restoreAllMocks();
  act(() => void cleanState());
  setTuyaAuthenticated(false);
});

// `warmth_v2` is the second key, hence id 2. The lamp has no `switch`, so `light` comes to an
// empty command and sends nothing.
test('a command goes out by data-point id, in the form that the device wants, without what it lacks', async () => {
  const {current} = renderDevice({warmth: '', warmth_v2: ''}, {}, {warmth_v2: {type: 'enum'}}).result;
  expect(current.dpMap).toEqual({warmth: 'warmth_v2'});
  await act(() => current.commands.warm(20));
  await act(() => current.commands.light(true));
  await act(() => current.commands.warm(Number.NaN));
  expect(sent()).toEqual([{2: 'warmth_v2:20'}]);
});

// The first `true` opens the turn; each later wish replaces the one before, so only the last
// `false` is left at 1000 ms. Sending it opens another turn, in which the final `true` waits.
// `send` is reached before anything is awaited, so the calls can be checked at once.
test('of the orders that come too fast, the first and the last are sent, also when the page goes meanwhile', () => {
  const {result, unmount} = renderDevice({switch: false, colour: ''});
  const {light} = result.current.commands;
  const flip = (...positions: boolean[]) => act(() => positions.forEach(isOn => void light(isOn)));
  flip(true, false, true, false);
  expect(sent()).toEqual([{1: true}]);
  act(() => jest.advanceTimersByTime(1000));
  expect(sent()).toEqual([{1: true}, {1: false}]);
  flip(true);
  unmount();
  jest.advanceTimersByTime(2000);
  expect(sent()).toEqual([{1: true}, {1: false}, {1: true}]);
});

test('what waits for its turn leaves with the app, which may be opened again hours later', () => {
  let leaveFront = () => {};
  jest.spyOn(foreground, 'onChange').mockImplementation(listener => {
    // Each turn registers its own listener, so this leaves the front for the newest turn. No time
    // is advanced: the waiting `false` goes out because of the listener alone.
    leaveFront = () => listener(false);
    return () => undefined;
  });
  const {light} = renderDevice({switch: false}).result.current.commands;
  act(() => [true, false].forEach(isOn => void light(isOn)));
  expect(sent()).toEqual([{1: true}]);
  leaveFront();
  expect(sent()).toEqual([{1: true}, {1: false}]);
});

test('whoever has come back to what the device was told sends no more, unless it is something else by then', async () => {
  const {light} = renderDevice({switch: false}).result.current.commands;
  const flip = () => act(() => [true, false, true].forEach(isOn => void light(isOn)));
  flip();
  report(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(sent()).toEqual([{1: true}]);
  // This time the device reports `false`, so the waiting `true` is sent although it equals the
  // last order.
  flip();
  report(false);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(sent()).toEqual([{1: true}, {1: true}, {1: true}]);
});

// `warmth` has no pause, so neither order waits for or replaces the other.
test('each press sends its order at once, also one that asks for the same', async () => {
  const {warm} = renderDevice({warmth: 1}).result.current.commands;
  await act(() => Promise.all([warm(20), warm(20)]));
  expect(sent()).toEqual([{1: 20}, {1: 20}]);
});

test('after an order that nobody took, the next one goes out at once', async () => {
  jest.mocked(TuyaSDK.device.send).mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'warn').mockReturnValue();
  const {light} = renderDevice({switch: false}).result.current.commands;
  // The refusal ends the turn early. Time stands still between the two orders, so a turn still
  // open would keep the second one waiting.
  await act(() => light(true));
  await act(() => light(true));
  expect(sent()).toEqual([{1: true}, {1: true}]);
});

describe('what was ordered shows at once', () => {
  test('and stays until the device reports it: an earlier order that is only reported now undoes none', async () => {
    const {result} = renderDevice({warmth: 1});
    await act(() => result.current.commands.warm(2));
    await act(() => result.current.commands.warm(3));
    report(2);
    expect(result.current.warmth).toBe(3);
    // Reporting 3 settles the order, and only then can the 4 show.
    report(3);
    report(4);
    expect(result.current.warmth).toBe(4);
  });

  test('and is what the device has, if that has not been heard: then the device is read', async () => {
    setTuyaAuthenticated(true);
    jest.spyOn(TuyaSDK.homeManager, 'queryHomeList').mockResolvedValue([{homeId: 1, admin: true}]);
    const schema = JSON.stringify([{id: 1, code: 'warmth'}]);
    const bean = {devId: 'device', schema, dps: {1: 20}, isOnline: true} as unknown as TuyaDeviceBean;
    jest.spyOn(TuyaSDK.home, 'getHomeDetail').mockResolvedValue({deviceList: [bean]});
    const {result} = renderDevice({warmth: 1});
    await act(() => result.current.commands.warm(20));
    // No report comes, so the order ends after 3000 ms. The 20 that shows afterwards comes from
    // `dps` in the device list; without that reading the old 1 would return.
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(result.current.warmth).toBe(20);
  });

  test('and ends when the device takes something else, or nobody answers', async () => {
    const {result} = renderDevice({warmth: 1});
    await act(() => result.current.commands.warm(90));
    report(50);
    await act(() => jest.advanceTimersByTimeAsync(3000));
    expect(result.current.warmth).toBe(50);

    jest.mocked(TuyaSDK.device.send).mockReturnValue(new Promise(() => undefined));
    // The promise is not awaited, as it never settles: only the 10-second limit can end this
    // order.
    await act(async () => void result.current.commands.warm(90));
    expect(result.current.warmth).toBe(90);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(result.current.warmth).toBe(50);
  });

  test('unless it is refused: then the person hears of it, and the device list is read again', async () => {
    jest.mocked(TuyaSDK.device.send).mockRejectedValue(new Error('offline'));
    const warn = jest.spyOn(console, 'warn').mockReturnValue();
    const readAgain = jest.spyOn(queryClient, 'invalidateQueries').mockResolvedValue();
    const {result} = renderDevice({warmth: 1});
    await act(() => result.current.commands.warm(20));
    // The refused 20 is withdrawn without any time passing, which uncovers the device's own 1.
    expect(result.current.warmth).toBe(1);
    expect($notifications.getState()).toHaveLength(1);
    expect(readAgain).toHaveBeenCalledWith({queryKey: DEVICES_QUERY_KEYS.list()});
    expect(warn.mock.calls).toEqual([[expect.stringContaining('offline')]]);
  });
});

test('a device that nobody has read shows nothing, and is sent nothing', () => {
  const {result} = renderHook(() => useLamp({tuyaDeviceId: ''}));
  result.current.commands.warm(20);
  expect(result.current).toMatchObject({isOnline: false, isLit: false, dpMap: {}});
  expect(result.current.utils.mapScheduleFormToDPPayload({power: true})).toBeUndefined();
  expect(sent()).toEqual([]);
});

// Colour is id 1 and switch id 2. The lamp lacks `warmth` and knows no id 9, so both drop out on
// the way.
test('what a timer sets is written by data-point id, and read back', () => {
  const {utils} = renderDevice({colour: '', switch: false}).result.current;
  const dataPoints = utils.mapScheduleFormToDPPayload({power: true, warmth: 5});
  expect(dataPoints).toEqual({2: true});
  expect(utils.mapScheduleDPPayloadToForm({2: true, 9: 1})).toEqual({power: true});
});
