/*
 * Checks what the banner remembers: an id that was put away stays hidden, another one shows, and
 * after a reset the old one counts as new.
 */
import type {NotificationRecord} from '@/shared/api';
import {$bannerState, notificationCame, notificationRead, resetBannerState} from './banner-state';

/**
 * The store compares nothing but the id, hence the cast.
 */
const come = (id: string) => notificationCame({id} as NotificationRecord);

test('a notification that was put away stays away until another one comes, or it comes anew', () => {
  const shown = () => {
    const {notification, needShow} = $bannerState.getState();
    return needShow ? notification?.id : null;
  };
  come('1');
  expect(shown()).toBe('1');
  notificationRead();
  come('1');
  expect(shown()).toBeNull();
  come('2');
  expect(shown()).toBe('2');
  notificationRead();
  resetBannerState();
  come('2');
  expect(shown()).toBe('2');
});
