/*
 * Exercises sign-in, the device state store and the listener hook together, with the native
 * operations replaced by spies. Homes are listed, their devices read into the store, and later
 * events change single entries there; the sign-in state decides when listeners may register. The
 * stores are shared by the whole module, so they are emptied after each test. Tests of repeated
 * reads and registrations run on fake timers, the others on real ones.
 */
import {act, renderHook} from '@testing-library/react-native';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {foreground} from '@/shared/platform/foreground';
import type {TuyaDeviceEvent} from '@/shared/platform/tuya';
import {signInByEmail, syncTuyaAccount} from './account/sign-in';
import {$tuyaAuth, setTuyaAuthenticated, setTuyaHomeId} from './account/tuya-auth';
import {
  $tuyaDeviceStates,
  cleanState,
  fetchTuyaDevice,
  updateDataPoint,
  useTuyaDeviceListener,
  useTuyaDevicesGetDetails,
} from './device-state';
import {parseDeviceSchemaValues} from './device-state/data-points';
import {TuyaSDK} from './sdk';

/**
 * These are the very objects the code under test calls through, so a spy put on one of their
 * methods is seen there too.
 */
const {device, home, homeManager, user} = TuyaSDK;

const schema = [
  {id: 1, code: 'switch'},
  {id: 2, code: 'mode'},
];

/**
 * Data point 9 has a value but no entry in the schema, so it has no code and must not appear in
 * the state.
 */
const bean = {
  devId: 'purifier',
  name: 'Очиститель',
  mac: '',
  verSw: '1',
  roomId: 0,
  productId: 'product',
  schema: JSON.stringify(schema),
  dps: {1: true, 2: 'auto', 9: 5},
  isOnline: true,
};

/**
 * Resolves after the promise callbacks already queued, and those they queue in turn, have run. It
 * needs real timers: with fake ones `setImmediate` would wait to be advanced.
 */
const settled = () => new Promise(setImmediate);
const stateOf = (id: string) => $tuyaDeviceStates.getState()[id];

// The starting point is a signed-in user with one home and one device. Without the sign-in no
// listener would register, and tests that read the registered callback would find none.
beforeEach(() => {
  jest.spyOn(homeManager, 'queryHomeList').mockResolvedValue([{homeId: 1, admin: true}]);
  jest.spyOn(home, 'getHomeDetail').mockResolvedValue({deviceList: [bean]});
  jest.spyOn(device, 'registerDevListener').mockResolvedValue();
  jest.spyOn(device, 'unRegisterDeviceListener').mockResolvedValue();
  setTuyaAuthenticated(true);
});

afterEach(() => {
  jest.restoreAllMocks();
  cleanState();
  resetSessionDomainStores();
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

  // The first read succeeds, so there is something to lose. `toBe` asks for the same object, which
  // also rules out a store that was rewritten with equal contents.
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
    // The third argument of the first registration is the callback the hook handed over; calling
    // it plays the part of a native event.
    const hear = jest.mocked(device.registerDevListener).mock.calls[0]?.[2];
    return (event: Partial<TuyaDeviceEvent>) => hear?.({devId: 'purifier', type: 'onDpUpdate', ...event});
  };

  test('follows every data point of an event; what repeats the current values changes no object', async () => {
    await fetchTuyaDevice();
    const tell = listen();
    // Keys are data point ids and are turned into codes: 2 becomes `mode`, 1 becomes `switch`, and
    // 9 is dropped for want of a code.
    tell({dpStr: '{"2":"sleep","1":false,"9":1}'});
    expect(stateOf('purifier')?.state).toEqual({switch: false, mode: 'sleep'});

    const before = $tuyaDeviceStates.getState();
    // Three events that must leave the store untouched: a value it already has, text that can't be
    // parsed, and a device it holds no entry for. An equal reference means that no subscriber is
    // woken.
    tell({dpStr: '{"1":false}'});
    tell({dpStr: 'no JSON'});
    tell({devId: 'unknown', dpStr: '{"1":true}'});
    expect($tuyaDeviceStates.getState()).toBe(before);
  });

  // The two flags differ when the event leaves them out: a missing `online` counts as online, a
  // missing `status` as no network. As text, '0' is offline and 'yes' online. Nothing has been
  // read before the event, so the entry holds just that one field.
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

test('a listener waits for the sign-in, and one whose registration failed is tried again', async () => {
  jest.useFakeTimers();
  setTuyaAuthenticated(false);
  // Only the first registration is refused; later ones fall back to the success set in
  // `beforeEach`.
  const register = jest.mocked(device.registerDevListener).mockRejectedValueOnce(new Error('not yet'));
  const card = renderHook(() => useTuyaDeviceListener({deviceId: 'purifier', isFocus: true}));
  expect(register).not.toHaveBeenCalled();
  act(() => void setTuyaAuthenticated(true));
  expect(register).toHaveBeenCalledTimes(1);
  // The retry comes somewhere within this minute. The count of exactly two also shows that a
  // registration that succeeded isn't repeated.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(register).toHaveBeenCalledTimes(2);
  card.unmount();
  jest.useRealTimers();
});

test('what a device reports while its home is being read is not undone by what was read', async () => {
  await fetchTuyaDevice();
  // The event arrives while the home is still being read, and the answer then carries the older
  // `switch: true`. The newer false has to win, while `mode` is still taken from what was read.
  jest.mocked(home.getHomeDetail).mockImplementation(async () => {
    updateDataPoint({deviceId: 'purifier', dataPoint: {key: '1', value: false}});
    return {deviceList: [bean]};
  });
  await fetchTuyaDevice();
  expect(stateOf('purifier')?.state).toEqual({switch: false, mode: 'auto'});
});

describe('the devices are read anew', () => {
  // The async form lets promise callbacks run between timers, so a read that starts from one timer
  // can set the next; `act` lets the hooks take in the changes.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Two devices begin to be listened to, yet after a second there has been one read, which fails.
  // Within the next minute a second read succeeds and ends the attempts, so the count stays at
  // two.
  test('for whoever begins to listen to one, once for all, and if need be several times', async () => {
    jest.mocked(home.getHomeDetail).mockRejectedValueOnce(new Error('out of reach for a moment'));
    const listen = (deviceId: string) =>
      renderHook(() => useTuyaDeviceListener({deviceId, isFocus: true})).unmount;
    const ends = ['purifier', 'feeder'].map(listen);
    await pass(1000);
    expect(home.getHomeDetail).toHaveBeenCalledTimes(1);
    await pass(60_000);
    expect(home.getHomeDetail).toHaveBeenCalledTimes(2);
    expect(stateOf('purifier')?.isOnline).toBe(true);
    for (const end of ends) end();
  });

  test('when the app comes back, for it has missed their events', async () => {
    // The hook's callback is caught here instead of waiting for a real change of the app's state.
    // The returned function serves as its unsubscribe on unmount.
    const back = jest.spyOn(foreground, 'onChange').mockReturnValue(() => undefined);
    const {unmount} = renderHook(useTuyaDevicesGetDetails);
    await act(fetchTuyaDevice);
    // The device went offline while no event could be heard, so only a new read can show it.
    jest.mocked(home.getHomeDetail).mockResolvedValue({deviceList: [{...bean, isOnline: false}]});
    back.mock.calls[0]?.[0](true);
    await pass(1000);
    expect(stateOf('purifier')?.isOnline).toBe(false);
    unmount();
  });
});

// Holders are counted by focus as well as by mounting. The card loses focus while the page still
// holds the device, so nothing ends; the page's unmount leaves no holder and unregisters. Focus on
// the card then makes the second registration.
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

describe('the account', () => {
  const account = {email: 'anna', password: 'secret'};
  const signedIn = (username: string) =>
    jest.spyOn(user, 'getCurrentUserWithUid').mockResolvedValue({uid: 'uid', email: '', username});

  beforeEach(() => {
    jest.spyOn(user, 'loginWithUid').mockResolvedValue();
    jest.spyOn(user, 'logout').mockResolvedValue();
    setTuyaHomeId(null);
  });

  // The steps are native calls in order. Somebody else has to be signed out before the login, and
  // the right user without a known home goes through both steps again, since signing in is what
  // finds the home. With user and home in place nothing is called.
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
    setTuyaHomeId(homeId);
    await syncTuyaAccount(account);
    expect(done).toEqual(steps);
  });

  // Home 1 is only shared with the user, so home 2 is taken although it comes later in the list. A
  // refused login then clears both fields, so that the home of the earlier sign-in doesn't outlive
  // it.
  test('signing in takes the first home of its own', async () => {
    signedIn('boris');
    jest.mocked(homeManager.queryHomeList).mockResolvedValue([
      {homeId: 1, admin: false},
      {homeId: 2, admin: true},
    ]);
    await syncTuyaAccount(account);
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: true, homeId: 2});

    jest.mocked(user.loginWithUid).mockRejectedValue(new Error('refused'));
    await expect(syncTuyaAccount(account)).rejects.toThrow('refused');
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: false, homeId: null});
  });

  // The current user follows the login here. Once one sync is done the name is 'anna' and the home
  // is 2, which by the table above calls for no step, so a second logout could only come from both
  // running at once.
  test('two places that want the user signed in do it once', async () => {
    let username = 'boris';
    jest
      .spyOn(user, 'getCurrentUserWithUid')
      .mockImplementation(async () => ({uid: '', email: '', username}));
    jest.mocked(user.loginWithUid).mockImplementation(async ({uid}) => {
      username = uid;
    });
    jest.spyOn(homeManager, 'queryHomeList').mockResolvedValue([{homeId: 2, admin: true}]);
    jest.mocked(user.logout).mockClear();
    await Promise.all([syncTuyaAccount(account), syncTuyaAccount(account)]);
    expect(user.logout).toHaveBeenCalledTimes(1);
  });

  test('who has only been let into the home of somebody else hears of its devices all the same', async () => {
    signedIn('boris');
    const card = renderHook(() => useTuyaDeviceListener({deviceId: 'purifier', isFocus: true}));
    jest.mocked(homeManager.queryHomeList).mockResolvedValue([{homeId: 1, admin: false}]);
    // Forgets the registration made when the card was mounted, so that the count below is of the
    // one after the sign-in alone.
    jest.mocked(device.registerDevListener).mockClear();
    let letIn = () => {};
    // Holds the login open, so that the hook lives through the signed-out state in between. If the
    // login finished at once, the hook might never see that state and would have no cause to
    // register again.
    jest.mocked(user.loginWithUid).mockReturnValue(new Promise(done => (letIn = done)));
    const sync = syncTuyaAccount(account);
    await act(settled);
    letIn();
    await act(() => sync);
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: true, homeId: null});
    // The sign-out that came first had ended what was registered before.
    expect(device.registerDevListener).toHaveBeenCalledTimes(1);
    card.unmount();
  });

  // The reset comes before the first native answer, so the sync finds its session gone when it
  // resumes. It ends without an error and without a login for the user who has left.
  test('what was begun for one user is not kept for the next', async () => {
    signedIn('boris');
    const sync = syncTuyaAccount(account);
    resetSessionDomainStores();
    await sync;
    await settled();
    expect($tuyaAuth.getState()).toEqual({isTuyaAuthenticated: false, homeId: null});
    expect(user.loginWithUid).not.toHaveBeenCalled();
  });

  test('whoever signs out during the sign-in there is signed out there too', async () => {
    let isIn = false;
    jest.mocked(user.logout).mockImplementation(async () => {
      isIn = false;
    });
    // The reset happens during the login, and the native side is signed in only after it. `isIn`
    // can therefore be false at the end only if `signInByEmail` itself logs out once it notices.
    jest.spyOn(user, 'loginWithEmail').mockImplementation(async () => {
      resetSessionDomainStores();
      isIn = true;
    });
    expect(await signInByEmail(account)).toBe(false);
    expect([isIn, $tuyaAuth.getState().isTuyaAuthenticated]).toEqual([false, false]);
  });
});

/**
 * A numeric property is spelled out as its choices, both ends included: 1 to 3 by 1 gives 1, 2, 3.
 * A step of 0 would never reach the maximum, so it gives an empty list, while a schema without any
 * property gives null.
 */
const steps = (property: object) => ({id: 1, code: 'dust_collection_num', property});

test.each([
  ['no schema', 'text', null],
  ['an entry without a property', JSON.stringify([{id: 1, code: 'switch'}]), null],
  ['a range', JSON.stringify([{id: 1, code: 'mode', property: {range: ['auto']}}]), {mode: ['auto']}],
  [
    'steps',
    JSON.stringify([steps({type: 'value', min: 1, max: 3, step: 1})]),
    {dust_collection_num: [1, 2, 3]},
  ],
  [
    'steps of none',
    JSON.stringify([steps({type: 'value', min: 1, max: 3, step: 0})]),
    {dust_collection_num: []},
  ],
])('what may be chosen, from %s', (_what, text, values) => {
  expect(parseDeviceSchemaValues(text)).toEqual(values);
});
