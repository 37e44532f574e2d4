import {createEvent} from 'effector';
import type {NotificationRecord} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';

type BannerState = {
  notification: NotificationRecord | null;
  /** False once the user has put it away. */
  needShow: boolean;
};

const initial: BannerState = {notification: null, needShow: false};

export const notificationCame = createEvent<NotificationRecord>();
export const notificationRead = createEvent();
export const resetBannerState = createEvent();

/** What the cloud wants on the home screen. What the user has put away does not come back, nor at the next start. */
export const $bannerState = createAppStore(initial, {session: true, persist: 'banner'})
  .on(notificationCame, (state, notification) =>
    state.notification?.id === notification.id ? state : {notification, needShow: true},
  )
  .on(notificationRead, state => ({...state, needShow: false}))
  .reset(resetBannerState);
