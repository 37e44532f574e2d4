import {renderHook} from '@testing-library/react-native';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {type TuyaDeviceEvent, TuyaSDK} from '@/shared/platform/tuya';
import {$tuyaAuth} from './account/tuya-auth';
import {syncTuyaAccount} from './account/use-sync-tuya-account';
import {readAirCleaner} from './air-cleaner/air-cleaner';
import {
  $tuyaDeviceStates,
  cleanState,
  fetchTuyaDevice,
  type KnownTuyaDevice,
  sendDataPoints,
  useTuyaDeviceListener,
} from './device-state';
import {readHumidifier} from './humidifier/humidifier';

const {device, home, homeManager, user} = TuyaSDK;

const schema = [
  {id: 1, code: 'switch'},
  {id: 2, code: 'mode'},
];

const bean = {
  devId: 'purifier',
  productId: 'product',
  schema: JSON.stringify(schema),
  dps: {1: true, 2: 'auto', 9: 5},
  isOnline: true,
};

const settled = () => new Promise(setImmediate);
const stateOf = (id: string) => $tuyaDeviceStates.getState()[id];

beforeEach(() => {
  jest.spyOn(homeManager, 'queryHomeList').mockResolvedValue([{homeId: 1, admin: true}]);
  jest.spyOn(home, 'getHomeDetail').mockResolvedValue({deviceList: [bean]});
  jest.spyOn(device, 'registerDevListener').mockResolvedValue();
  jest.spyOn(device, 'unRegisterDeviceListener').mockResolvedValue();
  jest.spyOn(device, 'send').mockResolvedValue();
});

afterEach(() => {
  jest.restoreAllMocks();
  cleanState();
});

describe('the state of the devices', () => {
  test('is read from every home, by name', async () => {
    await fetchTuyaDevice();
    expect(stateOf('purifier')).toEqual({
      deviceId: 'purifier',
      dpMap: {1: 'switch', 2: 'mode'},
      dpMapReversed: {switch: '1', mode: '2'},
      meta: {productId: 'product'},
      schema,
      state: {switch: true, mode: 'auto'},
      isOnline: true,
      isNetworkStatus: true,
    });
  });

  test.each([
    ['the home list fails', () => jest.spyOn(homeManager, 'queryHomeList').mockRejectedValue(new Error())],
    ['a home fails', () => jest.spyOn(home, 'getHomeDetail').mockRejectedValue(new Error())],
    [
      'a schema is no JSON',
      () => jest.spyOn(home, 'getHomeDetail').mockResolvedValue({deviceList: [{...bean, schema: '['}]}),
    ],
  ])('stays as it was when %s', async (_what, fail) => {
    await fetchTuyaDevice();
    const before = $tuyaDeviceStates.getState();
    fail();
    await fetchTuyaDevice();
    expect($tuyaDeviceStates.getState()).toBe(before);
  });

  /** The events of a device, as its listener hears them. */
  const listen = () => {
    renderHook(() => useTuyaDeviceListener({deviceId: 'purifier', isFocus: true}));
    const hear = jest.mocked(device.registerDevListener).mock.calls[0]?.[2];
    return (event: Partial<TuyaDeviceEvent>) => hear?.({devId: 'purifier', type: 'onDpUpdate', ...event});
  };

  test('follows every data point of an event; what repeats the current values changes no object', async () => {
    await fetchTuyaDevice();
    const tell = listen();
    tell({dpStr: '{"2":"sleep","1":false,"9":1}'});
    expect(stateOf('purifier')?.state).toEqual({switch: false, mode: 'sleep'});

    const before = $tuyaDeviceStates.getState();
    tell({dpStr: '{"1":false}'});
    tell({dpStr: 'no JSON'});
    tell({devId: 'unknown', dpStr: '{"1":true}'});
    expect($tuyaDeviceStates.getState()).toBe(before);
  });

  test.each([
    [{type: 'onStatusChanged', online: '0'}, {isOnline: false}],
    [{type: 'onStatusChanged', online: 'yes'}, {isOnline: true}],
    [{type: 'onStatusChanged', online: false}, {isOnline: false}],
    [{type: 'onStatusChanged'}, {isOnline: true}],
    [{type: 'onNetworkStatusChanged', status: true}, {isNetworkStatus: true}],
    [{type: 'onNetworkStatusChanged'}, {isNetworkStatus: false}],
  ])('of a device heard of first by %j is %j', (event, state) => {
    listen()(event);
    expect(stateOf('purifier')).toEqual(state);
  });
});

test('a listener is registered with the first component that holds the device, and ends with the last', () => {
  const hold = () =>
    renderHook(({isFocus}: {isFocus: boolean}) => useTuyaDeviceListener({deviceId: 'purifier', isFocus}), {
      initialProps: {isFocus: true},
    });
  const card = hold();
  const page = hold();
  card.rerender({isFocus: false});
  expect(device.unRegisterDeviceListener).not.toHaveBeenCalled();
  page.unmount();
  expect(device.unRegisterDeviceListener).toHaveBeenCalledWith('purifier');
  card.rerender({isFocus: true});
  expect(device.registerDevListener).toHaveBeenCalledTimes(2);
  card.unmount();
});

test('a command goes by data-point id, without what the device lacks', async () => {
  await fetchTuyaDevice();
  const purifier = stateOf('purifier') ?? null;
  await sendDataPoints(purifier, {switch: false, uv: true});
  await sendDataPoints(purifier, {uv: true});
  await sendDataPoints(null, {switch: true});
  expect(jest.mocked(device.send).mock.calls).toEqual([[{devId: 'purifier', command: {1: false}}]]);
});

describe('the account', () => {
  const account = {email: 'anna', password: 'secret', homeId: null};
  const signedIn = (username: string) =>
    jest.spyOn(user, 'getCurrentUserWithUid').mockResolvedValue({uid: 'uid', email: '', username});

  beforeEach(() => {
    jest.spyOn(user, 'loginWithUid').mockResolvedValue();
    jest.spyOn(user, 'logout').mockResolvedValue();
  });
  afterEach(() => resetSessionDomainStores());

  test.each([
    ['nobody has signed in', null, null, ['in']],
    ['somebody else has', 'boris', 5, ['out', 'in']],
    ['the home is not known', 'anna', null, ['out', 'in']],
    ['all is well', 'anna', 5, []],
  ])('when %s', async (_what, username, homeId, steps) => {
    const done: string[] = [];
    if (username) signedIn(username);
    else jest.spyOn(user, 'getCurrentUserWithUid').mockResolvedValue(null);
    jest.mocked(user.logout).mockImplementation(async () => void done.push('out'));
    jest.mocked(user.loginWithUid).mockImplementation(async () => void done.push('in'));
    await syncTuyaAccount({...account, homeId});
    expect(done).toEqual(steps);
  });

  test('signing in takes the first home of its own, and reads the devices there', async () => {
    signedIn('boris');
    jest.mocked(homeManager.queryHomeList).mockResolvedValue([
      {homeId: 1, admin: false},
      {homeId: 2, admin: true},
    ]);
    await syncTuyaAccount(account);
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: true, homeId: 2});
    expect(stateOf('purifier')?.isOnline).toBe(true);

    jest.mocked(user.loginWithUid).mockRejectedValue(new Error());
    await syncTuyaAccount(account);
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: false, homeId: null});
  });

  test('what was begun for one user is not kept for the next', async () => {
    signedIn('boris');
    const sync = syncTuyaAccount(account);
    resetSessionDomainStores();
    await sync;
    await settled();
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: false, homeId: null});
  });
});

const online: KnownTuyaDevice = {isOnline: true, isNetworkStatus: true, meta: {productId: 'product'}};

test.each<[KnownTuyaDevice | null, string]>([
  [null, 'NOT_AVAILABLE'],
  [{...online, isNetworkStatus: false, state: {switch: true}}, 'NOT_AVAILABLE'],
  [online, 'NOT_READY'],
  [{...online, state: {uv: true}}, 'NOT_READY'],
  [{...online, state: {switch: false, countdown_left: 90}}, 'READY'],
  [{...online, state: {switch: true, countdown_left: 90}}, 'DELAY_STOP'],
  [{...online, state: {switch: true, countdown_left: 0}}, 'ON'],
])('an air cleaner of %j is %s', (known, status) => {
  expect(readAirCleaner(known).status).toBe(status);
});

const humidifier = (state: object, ...codes: string[]): KnownTuyaDevice => ({
  ...online,
  dpMapReversed: Object.fromEntries(codes.map((code, index) => [code, String(index)])),
  state: {...state},
});

test.each<[KnownTuyaDevice | null, string]>([
  [null, 'Устройство недоступно'],
  [{...humidifier({switch: true}), isOnline: false}, 'Устройство недоступно'],
  [online, 'Не готов к работе'],
  [humidifier({switch: true, fault: 1}, 'fault'), 'Нет воды'],
  [humidifier({fault: 2}), 'Ошибка! Код ошибки 2! '],
  [humidifier({switch: true, fault: 7}, 'fault'), ''],
  [humidifier({switch: true}, 'fault'), ''],
  [humidifier({switch: true, fault: 0}, 'fault'), 'Увлажняет'],
  [humidifier({switch: false}), 'Готов к работе'],
  [humidifier({}), ''],
])('a humidifier of %j says "%s"', (known, label) => {
  expect(readHumidifier(known).statusLabel).toBe(label);
});

test.each([
  [1, 15],
  [7, 100],
  [8, undefined],
])('step %i of the water gauge is %s percent', (level_current, percent) => {
  expect(readHumidifier(humidifier({level_current})).water_level_current).toBe(percent);
});
