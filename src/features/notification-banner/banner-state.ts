import {createEvent} from 'effector';
import type {NotificationRecord} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';

type BannerState = {
  notification: NotificationRecord | null;
  /** False once the user has put it away. */
  needShow: boolean;
};

export const notificationCame = createEvent<NotificationRecord>();
export const notificationRead = createEvent();
export const resetBannerState = createEvent();

const nothing: BannerState = {notification: null, needShow: false};

/** What the cloud wants on the main screen. What the user has put away does not come back. */
export const $bannerState = createAppStore(nothing, {session: true})
  .on(notificationCame, (state, notification) =>
    state.notification?.id === notification.id ? state : {notification, needShow: true},
  )
  .on(notificationRead, state => ({...state, needShow: false}))
  .reset(resetBannerState);
