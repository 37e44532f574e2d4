/*
 * Checks both translations between the phones: where an iPhone has an operation, and what
 * Android's answers are called.
 */
import {placeOnIphone, renameAndroidAnswer} from './kinds-of-phone';

// The last row has no place of its own on an iPhone and comes back as it was.
test.each([
  ['startBluetoothScan', ['TuyaBLEScannerModule', 'startBluetoothScan']],
  ['initBluetoothDualModeActivator', ['TuyaBLEActivatorModule', 'initActivator']],
  ['getTokenByHomeId', ['TuyaActivatorModule', 'getTokenByHomeId']],
])('on an iPhone %s is done by %j', (operation, place) => {
  expect(placeOnIphone('TuyaActivatorModule', operation)).toEqual(place);
});

test('homes and their members have the same names on all phones', () => {
  // A home keeps its `homeStatus` beside the new name, so a partial match is used. A member is
  // built anew and has to match exactly.
  expect(renameAndroidAnswer('queryHomeList', [{homeId: 1, homeStatus: 2}])).toMatchObject([
    {homeId: 1, dealStatus: 2},
  ]);
  const member = {admin: true, account: 'anna', memberId: 7, memberStatus: 2};
  expect(renameAndroidAnswer('queryMemberList', [member])).toEqual([
    {admin: true, username: 'anna', id: 7, dealStatus: 2},
  ]);
  expect(renameAndroidAnswer('getCurrentUser', null)).toBe(null);
});
