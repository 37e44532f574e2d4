/*
 * Plays `registerDevice` against a fake cloud that knows one device and answers registrations from
 * a script. The tests check whether the appliance counts as new, which requests went out and what
 * stays listed. The session stores are reset before each test, since the hardware ids noted as new
 * would otherwise carry over.
 */
import {fakeCloud} from '@/shared/api/fake-cloud';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {$deviceIds, replaceDevices} from './device-model';
import {mapUsersDevicesToLocalDevices} from './local-device';
import {registerDevice} from './register-device';

const listed = {
  id: 'a',
  hardwareId: 'SN1',
  name: 'Чайник',
  roomId: 'kitchen',
  modelType: 'JP605V',
  categoryType: 'KETTLE' as const,
  isOwner: true,
};

const request = {
  hardwareId: 'SN1',
  name: 'Самовар',
  roomId: 'bedroom',
  modelType: 'JP605V',
  DeviceType: 'KETTLE' as const,
  connectionPin: '',
  hardwareVersion: '',
  macAddress: '',
};

/** Has the appliance from the first registration on, whether or not the phone hears of it. */
const cloudThatKnows = (device: object, answers: (number | 'none')[]) =>
  fakeCloud(({request: asked}) => {
    if (asked.startsWith('GET')) return {data: {devices: [device]}};
    // Each POST uses up one answer, while PUT and DELETE succeed. A script that has run out gives
    // undefined, which counts as no answer, like 'none'.
    const answer = asked.startsWith('POST') ? answers.shift() : 200;
    return typeof answer === 'number' ? {status: answer} : 'none';
  });

const changes = (sent: ReturnType<typeof fakeCloud>) =>
  sent.filter(({request: asked}) => asked.startsWith('PUT')).map(({body}) => JSON.parse(String(body)));

beforeEach(() => resetSessionDomainStores());

test('an appliance whose registration was answered to nobody is new at the second try, and takes what was chosen by then', async () => {
  const sent = cloudThatKnows(listed, ['none', 409]);
  await expect(registerDevice(request)).rejects.toThrow('No answer');
  // The list now has the appliance, as after a reading between the tries. It still counts as new,
  // because SN1 was noted before the first POST.
  replaceDevices(mapUsersDevicesToLocalDevices([listed as never]));
  expect(await registerDevice(request)).toEqual({isNew: true});
  expect(changes(sent)).toEqual([{name: 'Самовар'}, {roomId: 'bedroom'}]);
});

test('one that the account had before is not new, and only what differs is sent', async () => {
  replaceDevices(mapUsersDevicesToLocalDevices([listed as never]));
  const sent = cloudThatKnows(listed, [409]);
  expect(await registerDevice({...request, name: 'Чайник'})).toEqual({isNew: false});
  // The name is already the wanted one, so only the room is sent.
  expect(changes(sent)).toEqual([{roomId: 'bedroom'}]);
});

test('one that another phone has removed is new, though this one still lists it', async () => {
  replaceDevices(mapUsersDevicesToLocalDevices([listed as never]));
  cloudThatKnows(listed, [200]);
  expect(await registerDevice(request)).toEqual({isNew: true});
});

// Tokens are compared without their closing "=", so the second case is a match. An empty one is
// not compared at all, and the appliance keeps its place.
test.each([
  [
    'with another token takes the place of the old one',
    'b2xkIHRva2Vu',
    ['POST', 'GET', 'DELETE', 'POST'],
    true,
  ],
  ['with the same token stays', 'bmV3IHRva2VuIQ', ['POST', 'GET', 'PUT', 'PUT'], false],
  ['where the cloud knows no token stays', '', ['POST', 'GET', 'PUT', 'PUT'], false],
])('an appliance that is paired anew %s', async (_what, connectionPin, asked, isNew) => {
  const known = {...listed, connectionPin};
  replaceDevices(mapUsersDevicesToLocalDevices([known as never]));
  const sent = cloudThatKnows(known, [409, 200]);
  expect(await registerDevice({...request, connectionPin: 'bmV3IHRva2VuIQ=='})).toEqual({isNew});
  expect(sent.map(({request: one}) => one.split(' ')[0])).toEqual(asked);
  // The old id leaves the phone's list at once; the new one comes only with the next reading.
  expect($deviceIds.getState()).toEqual(isNew ? [] : ['a']);
});

test('one that has lost its old place, and the answer for the new one, is new at the second try', async () => {
  const known = {...listed, connectionPin: 'b2xkIHRva2Vu'};
  replaceDevices(mapUsersDevicesToLocalDevices([known as never]));
  // One try uses up two answers: 409 leads to the deletion, and the POST after it is lost. The
  // last 409 meets the second try.
  cloudThatKnows(known, [409, 'none', 409]);
  const again = {...request, connectionPin: 'bmV3IHRva2Vu'};
  await expect(registerDevice(again)).rejects.toThrow('No answer');
  // The fake cloud hands out this same object, so from here on it knows the new token. The second
  // try finds the tokens equal and deletes nothing.
  known.connectionPin = again.connectionPin;
  replaceDevices(mapUsersDevicesToLocalDevices([known as never]));
  expect(await registerDevice(again)).toEqual({isNew: true});
});

// Neither counts as the account's own, so the 409 is thrown on and no setting is sent.
test.each([
  ['is not listed', {hardwareId: 'SN2'}],
  ['is shared with the account', {isOwner: false}],
])('one that %s belongs to somebody else, and stays as it is', async (_what, more) => {
  const sent = cloudThatKnows({...listed, ...more}, [409]);
  await expect(registerDevice(request)).rejects.toMatchObject({response: {status: 409}});
  expect(changes(sent)).toEqual([]);
});
