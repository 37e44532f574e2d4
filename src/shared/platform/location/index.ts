import {AppState} from 'react-native';
import info from 'react-native-device-info';
import {deviceInfo} from '../device';
import {endAll} from '../end-all';
import type {Location} from './types';

export const location: Location = {
  findsDevices: deviceInfo.os === 'android',
  isOn: () => info.isLocationEnabled(),
  // The phone sends no event for this: ask when the user returns, also from the quick settings ("focus").
  onChange: listener => {
    const ask = () => info.isLocationEnabled().then(listener, () => undefined); // unanswered: nothing has changed
    const returned = AppState.addEventListener('change', state => state === 'active' && ask());
    const focused = AppState.addEventListener('focus', ask);
    return endAll(
      () => returned.remove(),
      () => focused.remove(),
    );
  },
};
