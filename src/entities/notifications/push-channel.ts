import {deviceInfo} from '@/shared/platform/device';
import type {NotificationChannel} from '@/shared/platform/notifications';

/** The channel on which the app shows everything, as the phone's settings name it. */
export const pushChannel: NotificationChannel = {
  id: 'corvane-main',
  name: `Уведомления ${deviceInfo.appName}`,
};
