/*
 * Checks what `showRemotePush` hands to `notifications.show`, with that call and the loading of
 * pictures mocked, and that ids differ between two starts of the app.
 */
import {Image} from 'react-native';
import {notifications} from '@/shared/platform/notifications';
import {showRemotePush} from './remote-push';

const THERE = 'https://corvane.example/there.png';

let show: jest.SpyInstance;

beforeEach(() => {
  show = jest.spyOn(notifications, 'show').mockResolvedValue();
  jest.spyOn(Image, 'prefetch').mockImplementation(async uri => {
    if (uri !== THERE) throw new Error('No such picture');
    return true;
  });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['a picture', THERE, THERE],
  ['a picture that can not be had', 'https://corvane.example/gone.png', undefined],
])('a message with %s is shown all the same', async (_which, imageUrl, picture) => {
  await showRemotePush({notification: {title: 'Скидки', android: {imageUrl}}, data: {notificationId: '7'}});
  const [push, look] = show.mock.calls[0];
  expect(push).toMatchObject({title: 'Скидки', body: '', data: {notificationId: '7'}});
  // A picture that fails to load is left out, not the message. Without an iOS badge the count is
  // NaN, which becomes 0.
  expect(look).toEqual({picture, badgeCount: 0});
});

test('a message without a text shows nothing', async () => {
  await showRemotePush({data: {notificationId: '7'}});
  expect(show).not.toHaveBeenCalled();
});

test('a message takes the place of none that an earlier start of the app has shown', () => {
  // Resetting the modules makes `require` run the file again, as a new start would. Its counter
  // begins at the mocked time and is raised before use, giving '1001' and '2001'.
  const ids = [1000, 2000].map(startedAt => {
    jest.spyOn(Date, 'now').mockReturnValue(startedAt);
    jest.resetModules();
    return require('./remote-push').mapRemotePushToLocalPush({}).id;
  });
  expect(ids[0]).not.toBe(ids[1]);
});
