/*
 * Shows one notification, sends its read mark once it is on screen and works out its button. The
 * button is chosen in a fixed order: a device first, then the app store, then a web address. If
 * none applies, useAction returns undefined and the page gets no action.
 */
import {useEffect} from 'react';
import {isDeviceCategory} from '@/entities/device-family';
import {usePutNotifications, withoutFastTag} from '@/entities/notifications';
import {useRemoteConfig} from '@/entities/remote-config';
import {useGoToDevice} from '@/features/go-to-device';
import {NotificationDetails} from '@/pages/notification-details';
import {apiErrorGuard, type NotificationRecord} from '@/shared/api';
import {parseJson} from '@/shared/lib/json';
import {isWebAddress, openInAppBrowser, openStore} from '@/shared/lib/links';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {recordOf, text} from '@/shared/lib/shape';
import {say} from '@/shared/lib/snack';

type Props = {notification: NotificationRecord};

export const NotificationDetailsScreen = ({notification}: Props) => {
  useReadNotificationEffect(notification);
  return <NotificationDetails notification={notification} action={useAction(notification)} />;
};

/** Whoever sees a notification has read it. */
const useReadNotificationEffect = ({id, broadcastId, isRead}: NotificationRecord) => {
  const {send: markAsRead} = usePutNotifications({onError: apiErrorGuard(), meta: {isPressed: false}});
  useEffect(() => {
    // A notification with a broadcastId is marked by that and any other by its own id; one already
    // read sends nothing.
    if (!isRead) markAsRead(broadcastId ? {broadcastId} : {notificationId: id});
  }, [id, broadcastId, isRead, markAsRead]);
};

/** Asks for the newest version of this app. */
const APP_UPDATE = 'corvane-app.update';

/** A notification leads to one place at most. */
const useAction = ({deviceCategory, userDeviceId, actionUrl = ''}: NotificationRecord) => {
  const goToDevice = useGoToDevice(useWhenOnTop());
  const {store_urls} = useRemoteConfig();
  const url = withoutFastTag(actionUrl);
  // Both the category and the device id are needed. With only one of them the choice falls through
  // to actionUrl, which is otherwise ignored.
  if (isDeviceCategory(deviceCategory) && userDeviceId) {
    return {title: 'Перейти к устройству', onPress: () => goToDevice(deviceCategory, userDeviceId)};
  }
  if (url === APP_UPDATE) {
    // The config holds the stores as JSON text, so it is parsed and checked as a record of texts
    // before openStore gets it.
    const stores = recordOf(text)(parseJson(store_urls));
    return {title: 'Перейти в магазин', onPress: () => openStore(stores)};
  }
  if (isWebAddress(url)) {
    return {title: 'Перейти по ссылке', onPress: () => openInAppBrowser({url, onError: tellNotOpened})};
  }
};

/**
 * A const declared below its use works here because useAction runs only after the module has
 * loaded.
 */
const tellNotOpened = say('Не удалось автоматически перейти по ссылке');
