/*
 * Tests the imitated platform from the phone's side, through the same module and operation names
 * that the app would call. A test builds its own world, signs in, moves the clock and then reads
 * the state back from the home's details. Moving the clock is not enough by itself: the platform
 * acts on the time that has passed when it is told to catch up, which pass does as well.
 */
import {createWorld} from '../world';

const MINUTE = 60_000;

/** The phone's side of the platform, signed in. */
const setUp = () => {
  const world = createWorld();
  const {tuya, clock, user} = world;
  const sdk = tuya.sdkOf('phone');
  const call = (module: string, operation: string, ...values: unknown[]) =>
    sdk.call(module, operation, ...(values as never[]));
  const account = tuya.accountOf(user);
  call('TuyaUserModule', 'loginWithUid', {uid: account?.email, password: account?.password});
  const heard: object[] = [];
  sdk.onTold((_event, _name, event) => heard.push(event));
  const pass = (minutes: number) => {
    clock.pass(minutes * MINUTE);
    tuya.catchUp();
  };
  const stateOf = (devId: string) => {
    const {deviceList} = call('TuyaHomeModule', 'getHomeDetail', {homeId: 1}) as {
      deviceList: {devId: string; schema: string; dps: Record<string, unknown>}[];
    };
    const found = deviceList.find(device => device.devId === devId);
    // The schema turns data point ids into readable codes, so that tests can say "switch" where
    // the state has 1.
    const codes: {id: number; code: string}[] = JSON.parse(found?.schema ?? '[]');
    return Object.fromEntries(codes.map(({id, code}) => [code, found?.dps[id]]));
  };
  return {tuya, clock, call, heard, pass, stateOf};
};

test('a stop timer runs down with the clock and switches the appliance off', () => {
  const {tuya, pass, stateOf} = setUp();
  tuya.change('purifier', {countdown_set: '2h'});
  // Two hours are 120 minutes, so after 119 one is left and the next minute switches off.
  pass(119);
  expect(stateOf('purifier')).toMatchObject({switch: true, countdown_left: 1});
  pass(1);
  expect(stateOf('purifier')).toMatchObject({switch: false, countdown_set: 'cancel'});
});

test('a timer sets its data points on its days, one without days once, and none while it is off', () => {
  const {clock, call, pass, stateOf} = setUp();
  const soon = new Date(clock.now() + 10 * MINUTE);
  const time = [soon.getHours(), soon.getMinutes()].map(part => String(part).padStart(2, '0')).join(':');
  const add = (loops: string, dps: object) =>
    call('TuyaTimerModule', 'addTimer', {devId: 'purifier', time, loops, dps, status: 1});
  add('0000000', {1: false});
  add('1111111', {4: true});
  const list = () =>
    (
      call('TuyaTimerModule', 'getAllTimerList', {devId: 'purifier'}) as {
        timers: {id: string; status: boolean}[];
      }[]
    )[0]?.timers;
  // The timers are due at minute 10, yet the clock jumps 11 at once. Catching up must therefore go
  // through the minutes between and not look at the last one alone.
  pass(11);
  expect(stateOf('purifier')).toMatchObject({switch: false, uv: true});
  expect(list()?.map(({status}) => status)).toEqual([false, true]);

  // With uv off by hand and the daily timer closed, uv would be on again a day later if the closed
  // timer still ran. Ids count from 1, so "2" is the daily one.
  call('TuyaDeviceModule', 'send', {devId: 'purifier', command: {4: false}});
  call('TuyaTimerModule', 'updateTimerStatus', {devId: 'purifier', ids: ['2'], timerUpdate: 'CLOSE'});
  pass(24 * 60);
  expect(stateOf('purifier').uv).toBe(false);
});

test('an appliance that is offline obeys nobody and says nothing; what it has missed to say comes when it is back', () => {
  const {tuya, call, heard} = setUp();
  call('TuyaDeviceModule', 'registerDevListener', {devId: 'purifier'}, 'onDpUpdate');
  tuya.setOnline('purifier', false);
  tuya.change('purifier', {fault: 2});
  expect(() => call('TuyaDeviceModule', 'send', {devId: 'purifier', command: {1: false}})).toThrow('offline');
  // The fault set meanwhile is absent here; going offline is all that has been told.
  expect(heard).toEqual([{devId: 'purifier', type: 'onStatusChanged', online: false}]);
  tuya.setOnline('purifier', true);
  // Data point 9 carries the fault. It is looked for at index 2, which leaves one event between
  // the offline notice and this update.
  expect(heard[2]).toMatchObject({type: 'onDpUpdate', dpStr: expect.stringContaining('"9":2')});
});

test('an appliance that one page lets go is still heard by another, until that lets it go too', () => {
  const {tuya, call, heard} = setUp();
  const follow = () => call('TuyaDeviceModule', 'registerDevListener', {devId: 'purifier'}, 'onDpUpdate');
  const letGo = () => call('TuyaDeviceModule', 'unRegisterDeviceListener', 'purifier');
  follow();
  follow();
  letGo();
  tuya.change('purifier', {fault: 2});
  // One event, though the purifier was followed twice and one registration is left.
  expect(heard).toHaveLength(1);
  letGo();
  tuya.change('purifier', {fault: 0});
  expect(heard).toHaveLength(1);
});

test('an appliance is paired with the right password alone, and is then in the home', () => {
  const {call, stateOf} = setUp();
  const token = call('TuyaActivatorModule', 'getTokenByHomeId', 1);
  const pair = (password: string) =>
    call('TuyaActivatorModule', 'startConfigWiFi', {ssid: 'Home', password, token} as object);
  // The failed attempt must leave the appliance waiting, or the right password would find nothing
  // to pair.
  expect(() => pair('wrong')).toThrow('network');
  expect(pair('home-password')).toMatchObject({devId: 'secondPurifier'});
  expect(stateOf('secondPurifier')).toMatchObject({switch: true});
});

test('a vacuum cleans until it is stopped, then charges', () => {
  const {call, pass, stateOf} = setUp();
  call('TuyaDeviceModule', 'send', {devId: 'vacuum', command: {1: true, 2: false}});
  pass(12);
  // Cleaning takes one percent of the battery a minute: 100 - 12 = 88.
  expect(stateOf('vacuum')).toMatchObject({status: 'smart', clean_time: 12, battery_percentage: 88});
  call('TuyaDeviceModule', 'send', {devId: 'vacuum', command: {2: true}});
  pass(5);
  // Five paused minutes do not count as cleaning, so the time stays at 12.
  expect(stateOf('vacuum')).toMatchObject({status: 'paused', clean_time: 12});
  call('TuyaDeviceModule', 'send', {devId: 'vacuum', command: {1: false}});
  pass(20);
  expect(stateOf('vacuum')).toMatchObject({status: 'charge_done', battery_percentage: 100});
});

test('a feeder feeds once by its plan, on its days, and writes down what each tray gave', () => {
  const {tuya, clock, call, pass} = setUp();
  const soon = new Date(clock.now() + 10 * MINUTE);
  // Monday is the highest of seven bits and Sunday the lowest. Since getDay starts with Sunday as
  // 0, Monday gives 1 << 6 = 64 and Sunday 1 << 0 = 1.
  const today = 1 << (6 - ((soon.getDay() + 6) % 7));
  const plan = (days: number, first: number, second: number) =>
    Buffer.from([days, soon.getHours(), soon.getMinutes(), first, second, 1]).toString('hex');
  // Two meals at the same time: one on all days but today with 9 for both trays, which must not be
  // given, and one today with 3 and 0.
  tuya.change('feeder', {meal_plan: plan(0x7f & ~today, 9, 9) + plan(today, 3, 0)});
  pass(30);
  const question = {devId: 'feeder', dpIds: [15, 118], offset: 0, limit: 1000};
  // A single entry shows that the meal was given once in the 30 minutes, that the other days' meal
  // was passed over and that a portion of 0 is not logged.
  expect(call('TuyaDeviceModule', 'getDPLog', question)).toEqual({
    dps: [expect.objectContaining({dpId: 15, value: 3})],
  });
});
