import {$deviceStore} from '@/shared/lib/device-id';
import {getGMTTimeZone} from '@/shared/lib/time-zone';
import {deviceInfo} from '@/shared/platform/device';

/** What every request to the cloud tells of the phone and the app, as it is at this moment. */
export const getCommonHeaders = () => ({
  'Accept-Language': 'ru_RU',
  'Content-Type': 'application/json',
  'X-App-Version': deviceInfo.appVersion,
  'X-Device-Id': $deviceStore.getState().deviceId || deviceInfo.model,
  'X-Device-Model': deviceInfo.model,
  'X-OS-Version': deviceInfo.osVersion,
  'X-Platform': deviceInfo.os === 'ios' ? 'IOS' : 'ANDROID',
  'X-Timezone': getGMTTimeZone(),
  'X-App-Name': 'OVN',
});
