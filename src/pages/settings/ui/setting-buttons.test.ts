/*
 * Checks that false hides a button, while true and a missing key both keep it, in the configured
 * order.
 */
import {getSettingsButtons} from './setting-buttons';

test('only what is switched off is left out', () => {
  const shown = getSettingsButtons({deviceManagement: false, shareDevices: false, voice: true});
  expect(shown.map(({buttons}) => buttons.map(({id}) => id))).toEqual([
    ['profile', 'appSettings'],
    ['roomSettings', 'voice'],
    ['support', 'policy', 'appInformation'],
  ]);
});
