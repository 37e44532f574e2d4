import {keyValue} from '@/shared/platform/key-value';
import {secureStorage} from '@/shared/platform/secure-storage';

test('the home network comes back with its password, which never lies among the settings', async () => {
  keyValue.set('wiFiStore', 'Home');
  await secureStorage.set('WIFI_PASSWORD', 'wifi', 'secret');

  // Loaded only now, as at a start of the app.
  const {$wiFiStore, updateWiFiStore} = require('./wifi-store') as typeof import('./wifi-store');
  await settled();
  expect($wiFiStore.getState()).toEqual({ssid: 'Home', password: 'secret'});

  updateWiFiStore({password: 'changed'});
  await settled();
  expect(keyValue.get('wiFiStore')).toBe('Home');
  expect(await secureStorage.get('WIFI_PASSWORD')).toBe('changed');
});

const settled = () => new Promise(setImmediate);
