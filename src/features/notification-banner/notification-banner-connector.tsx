/*
 * Asks the cloud every thirty seconds, while enabled, for the notification of the main screen,
 * puts it into the banner store and draws the banner from there.
 */
import {useUnit} from 'effector-react';
import type {StyleProp, ViewStyle} from 'react-native';
import {useGetLastOnMainNotification} from '@/entities/notifications';
import {hasStatus, type NotificationRecord} from '@/shared/api';
import {$bannerState, notificationCame, notificationRead, resetBannerState} from './banner-state';
import {NotificationBanner} from './ui/notification-banner';

const FETCH_MS = 30_000;

type Props = {
  enabledAutoRefetch: boolean;
  onPress: (notification: NotificationRecord) => void;
  style?: StyleProp<ViewStyle>;
};

export const NotificationBannerConnector = ({enabledAutoRefetch, onPress, style}: Props) => {
  const {notification, needShow} = useUnit($bannerState);
  useGetLastOnMainNotification({
    enabled: enabledAutoRefetch,
    refetchInterval: FETCH_MS,
    staleTime: 0,
    gcTime: 0,
    // The same notification may come with each reading; the store ignores an id that it already
    // holds.
    onSuccess: ({data}) => notificationCame(data),
    onError: forgetWhenGone,
  });
  // One that was put away stays mounted with visible false, so that it can fade out.
  if (!notification) return null;
  return (
    <NotificationBanner
      visible={needShow}
      notification={notification}
      onPress={onPress}
      onPressDone={notificationRead}
      style={style}
    />
  );
};

/** Nobody waits for the banner: any other failure says nothing. */
const forgetWhenGone = (error: unknown) => {
  // After the reset even the same id would show again.
  if (hasStatus(error, 404)) resetBannerState();
};
