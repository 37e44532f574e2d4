import {versionComparator} from '@/shared/lib/versions';
import {gateFor, type RootAppState} from './gate';

const open = {
  isAppAvailable: true,
  needsUpdate: false,
  isLoggedIn: true,
  needsLocation: false,
  needsNotificationsPermission: false,
};

test.each<[string, Partial<typeof open>, RootAppState]>([
  ['a user who signed in', {}, 'unlocked'],
  ['nobody, with the location off', {isLoggedIn: false, needsLocation: true}, 'locked'],
  ['maintenance before an update', {isAppAvailable: false, needsUpdate: true}, 'techWorks'],
  ['an update for everyone', {needsUpdate: true, isLoggedIn: false}, 'update'],
  [
    'the location before the notifications',
    {needsLocation: true, needsNotificationsPermission: true},
    'notificationLocation',
  ],
  ['notifications not yet asked for', {needsNotificationsPermission: true}, 'requestNotificationsPermission'],
])('%s', (_who, change, state) => {
  expect(gateFor({...open, ...change})).toBe(state);
});

test.each([
  ['1.0.10', '1.0.9', true],
  ['1.0.10', '1.0.10', false],
  ['1.0.10', '1.0.11', false],
  ['1.0.10', '1.1', false],
  ['2', '1.9.9', true],
  ['1.0', '1.0.0', false],
  ['1.0.10', '', false],
  ['', '1.0.10', false],
])('with %s required, %s needs an update: %s', (minimum, installed, isLower) => {
  expect(versionComparator(minimum, installed)).toBe(isLower);
});
