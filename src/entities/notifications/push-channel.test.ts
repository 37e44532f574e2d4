/*
 * Compares the Android channel that firebase.json names with `pushChannel.id`, so that changing
 * one alone fails here.
 */
import {readFileSync} from 'node:fs';
import {pushChannel} from './push-channel';

test('a message that comes while the app is closed takes the same channel as all others', () => {
  const {'react-native': settings} = JSON.parse(readFileSync('firebase.json', 'utf8'));
  expect(settings.messaging_android_notification_channel_id).toBe(pushChannel.id);
});
