/*
 * Runs the device entity on a phone whose two storages outlive the app's modules. `startApp` loads
 * the modules afresh over the same storages, so what was in memory is lost and what was stored
 * comes back. Tests put cloud records in through `listOf`, look at the store through `listed` and
 * await `pairToken` for what lies in secure storage. Both helpers look up `app` at the moment of
 * the call, so they follow a restart in the middle of a test.
 */
import type {UserDevice} from '@/shared/api';
import {keyValue} from '@/shared/platform/key-value';
import {secureStorage} from '@/shared/platform/secure-storage';

type Entity = typeof import('.') & {signOut: () => void};

/** The app's memory is empty, the phone's is not. */
const startApp = (): Entity => {
  // Without this the requires below would give back the modules already loaded, with their stores
  // and tokens still in memory.
  jest.resetModules();
  jest.doMock('@/shared/platform/key-value', () => ({keyValue}));
  jest.doMock('@/shared/platform/secure-storage', () => ({secureStorage}));
  return {...require('.'), signOut: require('@/shared/lib/store').resetSessionDomainStores};
};

/**
 * The 255 is the highest code that `btoa` takes, and also the text that the plain storage is
 * searched for below.
 */
const token = [1, 2, 3, 4, 5, 6, 7, 255];

const userDevice = (id: string, more: Partial<UserDevice> = {}): UserDevice => ({
  id,
  connectionPin: btoa(String.fromCharCode(...token)),
  name: 'Чайник',
  modelType: 'VT-A310V',
  categoryType: 'KETTLE',
  macAddress: 'AA:BB:CC:00:00:01',
  hardwareId: 'hardware',
  roomId: 'kitchen',
  isOwner: true,
  managedByGateway: true,
  isShowStatus: false,
  protocol: 'BLE',
  ...more,
});

/**
 * An immediate runs after the promise callbacks that are already waiting, so a chain of resolved
 * promises is through by then.
 */
const settled = () => new Promise(setImmediate);
const aWhile = async () => {
  for (let i = 0; i < 5; i++) await settled();
};

let app = startApp();
const listed = () => app.DeviceModel.$devicesStore.getState();
const listOf = (...devices: UserDevice[]) =>
  app.DeviceModel.replaceDevices(app.mapUsersDevicesToLocalDevices(devices));

beforeEach(async () => {
  // The old app empties the storages first, and the wait lets its token removal finish. Otherwise
  // the new app could load what the last test kept.
  app.signOut();
  await settled();
  app = startApp();
});

afterEach(() => jest.restoreAllMocks());

test("the cloud's devices come back at the next start with their tokens, which lie apart from them", async () => {
  listOf(userDevice('a'), userDevice('b', {connectionPin: ''}));
  await settled();
  expect(keyValue.get('devices')).not.toMatch(/pairToken|255/);

  app = startApp();
  expect(listed()).toEqual([
    {
      id: 'a',
      pairToken: expect.any(Function),
      name: 'Чайник',
      model: 'VT-A310V',
      type: 'KETTLE',
      macAddress: 'AA:BB:CC:00:00:01',
      hardwareId: 'hardware',
      version: 'unknown',
      roomId: 'kitchen',
      isOwner: true,
      isManagedByGateway: true,
      isShowStatus: false,
      protocol: 'BLE',
    },
    expect.objectContaining({id: 'b'}),
  ]);
  // An empty `connectionPin` gives no bytes, so "b" answers with an empty token instead of
  // failing.
  expect(await Promise.all(listed().map(device => device.pairToken()))).toEqual([token, []]);
});

test('who signs in right after another signed out finds the own tokens alone, however slow the phone is', async () => {
  // Taken out before the spy replaces it, or the slow version would call itself.
  const {set} = secureStorage;
  jest.spyOn(secureStorage, 'set').mockImplementation((...secret) => aWhile().then(() => set(...secret)));

  listOf(userDevice('of-anna'));
  app.signOut();
  listOf(userDevice('of-boris'));
  // Reading waits in the same queue as the changes before it. Once it resolves the slow writes are
  // over, and the storage can be looked at directly.
  expect(await listed()[0]?.pairToken()).toEqual(token);
  expect(await secureStorage.get('PAIR_TOKENS')).toBe(JSON.stringify([['of-boris', token]]));

  listOf(userDevice('of-boris'), userDevice('new'));
  app.signOut();
  // The list is empty now, so there is no `pairToken` to wait by. Ten turns outlast a write of
  // five and the removal queued behind it.
  await aWhile();
  await aWhile();
  expect(await secureStorage.get('PAIR_TOKENS')).toBeNull();
  expect(keyValue.get('devices')).toBe('[]');
});

// The first is JSON but no list, the second a list whose entry is no pair, the third no JSON at
// all.
test.each(['{}', '[1]', '['])(
  'tokens kept as %s count as none, and make room for new ones',
  async damaged => {
    await secureStorage.set('PAIR_TOKENS', 'devices', damaged);
    // Tokens are loaded once and then held in memory, so only a new start is sure to meet the
    // damaged text.
    app = startApp();
    listOf(userDevice('a'));
    expect(await listed()[0]?.pairToken()).toEqual(token);
  },
);

test('a device that is added or removed takes its token along', async () => {
  listOf(userDevice('a'));
  const [added] = app.mapUsersDevicesToLocalDevices([userDevice('b')]);
  if (added) app.DeviceModel.addDevice(added);
  app.DeviceModel.removeDeviceById('a');
  expect(await listed()[0]?.pairToken()).toEqual(token);
  expect(await secureStorage.get('PAIR_TOKENS')).toBe(JSON.stringify([['b', token]]));
});

// The last column holds the expected announcements, one entry per call. Equal addresses or equal
// hardware ids make the two one device, and nothing is announced. Empty strings match nothing:
// "made" is then gone, and `[['made']]` stands for one call with the list `['made']`.
test.each([
  ['the address', {macAddress: 'AA:02', hardwareId: ''}, {macAddress: 'AA:02', hardwareId: 'AA:02'}, []],
  ['the id on its platform', {macAddress: '', hardwareId: 'tuya'}, {macAddress: '', hardwareId: 'tuya'}, []],
  ['nothing', {macAddress: '', hardwareId: ''}, {macAddress: '', hardwareId: ''}, [['made']]],
])('what is listed under another id, and has kept %s: %j, %j, gone %j', async (_what, made, cloud, gone) => {
  const told = jest.fn();
  app.DeviceModel.devicesGone.watch(told);
  listOf(userDevice('made', made));
  listOf(userDevice('listed', cloud));
  expect(told.mock.calls).toEqual(gone.map(ids => [ids]));
  expect(await listed()[0]?.pairToken()).toEqual(token);
});

test('a new list keeps the devices that have not changed, so that nothing draws them again', () => {
  listOf(userDevice('a'), userDevice('b'));
  const before = listed();
  listOf(userDevice('a'), userDevice('b', {name: 'Другой'}));
  expect(listed()).not.toBe(before);
  // `toBe` compares references: an equal copy of "a" would fail here, and would make its readers
  // draw again.
  expect(listed()[0]).toBe(before[0]);
  expect(listed()[1]?.name).toBe('Другой');
});

test('a change reaches its device alone, and none that is gone', () => {
  listOf(userDevice('a'), userDevice('b'));
  const before = listed();
  app.DeviceModel.changeName({id: 'gone', name: 'Имя'});
  app.DeviceModel.changeDeviceManagement({id: 'gone', isManagedByGateway: false});
  // An unknown id has to give back the very same array, not an equal one, so that the store
  // doesn't update.
  expect(listed()).toBe(before);
  app.DeviceModel.changeName({id: 'b', name: 'Имя'});
  app.DeviceModel.changeDeviceManagement({id: 'b', isManagedByGateway: false});
  expect(listed()).toEqual([before[0], {...before[1], name: 'Имя', isManagedByGateway: false}]);
});

// The given name goes first, then the advertised one, then an empty string. The model comes from
// the advertised name alone, whatever name was given.
test.each([
  ['Чайник на кухню', 'Чайник на кухню', 'VT-A310V', 'VT-A310V'],
  [undefined, 'VT-A310V', 'VT-A310V', 'VT-A310V'],
  [undefined, '', '', undefined],
])('a found device called %s is shown as "%s", of the model "%s"', (given, name, model, advertised) => {
  const found = {id: 'AA:01', address: 'AA:01', name: advertised, manufacturerData: btoa('\0\0\x05')};
  expect(app.mapBLEDevicesToLocalDevices([found], 'KETTLE', given)).toEqual([
    expect.objectContaining({name, model, type: 'KETTLE', macAddress: 'AA:01', version: '5', pairToken: []}),
  ]);
});
