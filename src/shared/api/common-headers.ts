import {$deviceStore} from '@/shared/lib/device-id';
import {getGMTTimeZone} from '@/shared/lib/time-zone';
import {device} from '@/shared/platform/device';

/** What every request to the cloud tells of the phone and the app, as it is at this moment. */
export const getCommonHeaders = () => ({
  'Accept-Language': 'ru_RU',
  'Content-Type': 'application/json',
  'X-App-Version': device.appVersion,
  'X-Device-Id': $deviceStore.getState().deviceId || device.model,
  'X-Device-Model': device.model,
  'X-OS-Version': device.osVersion,
  'X-Platform': device.os === 'ios' ? 'IOS' : 'ANDROID',
  'X-Timezone': getGMTTimeZone(),
  'X-App-Name': 'OVN',
});
