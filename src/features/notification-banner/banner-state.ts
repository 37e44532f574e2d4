import {createEvent} from 'effector';
import {type NotificationRecord, notificationRecord} from '@/shared/api';
import {blank, flag, orElse, record} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

const banner = record({
  notification: orElse(notificationRecord, null),
  /** False once the user has put it away. */
  needShow: orElse(flag, false),
});

export const notificationCame = createEvent<NotificationRecord>();
export const notificationRead = createEvent();
export const resetBannerState = createEvent();

/** What the cloud wants on the home screen. What the user has put away does not come back, nor at the next start. */
export const $bannerState = createAppStore(blank(banner), {session: true, persist: 'banner', shape: banner})
  .on(notificationCame, (state, notification) =>
    state.notification?.id === notification.id ? state : {notification, needShow: true},
  )
  .on(notificationRead, state => ({...state, needShow: false}))
  .reset(resetBannerState);
