/*
 * Checks when the permission helpers ask the user and what they conclude. `phone` sets what is
 * held before and what the user answers, and each test then compares the result or the requests
 * made.
 */
import {location} from '@/shared/platform/location';
import {type PermissionStatus, permissions} from '@/shared/platform/permissions';
import {getExternalStoragePermission, getGeolocationPermision} from './permissions';

/**
 * A name without a status counts as denied, so an empty record is a phone that holds nothing yet
 * can still be asked.
 */
const answering = (status: Partial<Record<string, PermissionStatus>>) =>
  (async (names: string[]) =>
    Object.fromEntries(names.map(name => [name, status[name] ?? 'denied']))) as typeof permissions.check;

/**
 * Returns the spy on `request`, by which a test can count how often the user was asked.
 */
const phone = (held: Record<string, PermissionStatus>, answers: Record<string, PermissionStatus> = {}) => {
  jest.spyOn(permissions, 'check').mockImplementation(answering(held));
  return jest.spyOn(permissions, 'request').mockImplementation(answering(answers));
};

afterEach(() => jest.restoreAllMocks());

// The last number is how many requests are expected. Only a denied permission leads to one: with
// one granted and one blocked, the answer is false without asking.
test.each<[string, Record<string, PermissionStatus>, Record<string, PermissionStatus>, boolean, number]>([
  ['Android 13 needs none', {readStorage: 'unavailable', writeStorage: 'unavailable'}, {}, true, 0],
  ['both are held', {readStorage: 'granted', writeStorage: 'granted'}, {}, true, 0],
  ['one is blocked', {readStorage: 'granted', writeStorage: 'blocked'}, {}, false, 0],
  [
    'the user allows both',
    {readStorage: 'granted'},
    {readStorage: 'granted', writeStorage: 'granted'},
    true,
    1,
  ],
  ['the user allows one', {}, {readStorage: 'granted'}, false, 1],
])('storage: %s', async (_case, held, answers, expected, asked) => {
  const request = phone(held, answers);
  expect(await getExternalStoragePermission()).toBe(expected);
  expect(request).toHaveBeenCalledTimes(asked);
});

// The fine location decides: the coarse one alone is not enough, and with the services off even a
// full grant gives false.
test.each<[string, boolean, Record<string, PermissionStatus>, Record<string, PermissionStatus>, boolean]>([
  ['held, services on', true, {fineLocation: 'granted'}, {}, true],
  ['held, services off', false, {fineLocation: 'granted'}, {}, false],
  ['allowed when asked', true, {}, {fineLocation: 'granted', coarseLocation: 'granted'}, true],
  ['only the coarse one allowed', true, {}, {coarseLocation: 'granted'}, false],
  ['allowed, services off', false, {}, {fineLocation: 'granted', coarseLocation: 'granted'}, false],
])('location: %s', async (_case, isOn, held, answers, expected) => {
  jest.spyOn(location, 'isOn').mockResolvedValue(isOn);
  phone(held, answers);
  expect(await getGeolocationPermision()).toBe(expected);
});

test('fine and coarse location are asked for in one request', async () => {
  jest.spyOn(location, 'isOn').mockResolvedValue(true);
  const request = phone({});
  await getGeolocationPermision();
  // One call with one argument, the list of both names in this order.
  expect(request.mock.calls).toEqual([[['fineLocation', 'coarseLocation']]]);
});
