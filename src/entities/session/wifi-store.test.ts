/*
 * Checks that a restore fills the store from both storages, and that a later change is written
 * back to them.
 */
import {keyValue} from '@/shared/platform/key-value';
import {secureStorage} from '@/shared/platform/secure-storage';
import {$wiFiStore, restoreWiFi, updateWiFiStore} from './wifi-store';

test('the home network comes back with its password, which never lies among the settings', async () => {
  keyValue.set('wiFiStore', 'Home');
  await secureStorage.set('WIFI_PASSWORD', 'wifi', 'secret');

  await restoreWiFi();
  expect($wiFiStore.getState()).toEqual({ssid: 'Home', password: 'secret'});

  updateWiFiStore({password: 'changed'});
  // The update returns before the queued write of the password is done.
  await settled();
  expect(keyValue.get('wiFiStore')).toBe('Home');
  expect(await secureStorage.get('WIFI_PASSWORD')).toBe('changed');
});

const settled = () => new Promise(setImmediate);
