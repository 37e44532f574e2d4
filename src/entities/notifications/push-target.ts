import {isDeviceCategory} from '@/entities/device-family';
import {type DeviceCategoryEnum, type NotificationRecord, notificationRecord} from '@/shared/api';
import {isWebAddress} from '@/shared/lib/links';
import {id, record, text} from '@/shared/lib/shape';
import type {LocalPush} from './remote-push';

type PushTarget =
  | {open: 'link'; link: string}
  | {open: 'details'; notification: NotificationRecord}
  | {open: 'device'; category: DeviceCategoryEnum; deviceId: string}
  | {open: 'list'}
  | {open: 'main'};

/** Marks a link that opens without the details. */
const FAST_PUSH_TAG = 'fastlink';

/** A push from elsewhere may hold anything. */
const pushData = record(
  {},
  {
    notificationId: id,
    broadcastId: id,
    content: text,
    actionUrl: text,
    // Of the notice that an appliance has finished its program.
    deviceId: id,
    deviceType: text,
  },
);

/** Where a push leads that the user has pressed. */
export const pushTarget = ({title, body, data}: LocalPush): PushTarget => {
  const {notificationId, broadcastId, content, actionUrl, deviceId, deviceType} = pushData(data) ?? {};
  const notification = notificationRecord({
    ...data,
    id: notificationId || broadcastId || undefined,
    broadcastId: notificationId ? undefined : broadcastId,
    title,
    content: content ?? body,
    isRead: false,
  });
  if (notification) {
    const link = fastLink(actionUrl);
    return link ? {open: 'link', link} : {open: 'details', notification};
  }
  if (!deviceId || !deviceType) return {open: 'list'};
  return isDeviceCategory(deviceType) ? {open: 'device', category: deviceType, deviceId} : {open: 'main'};
};

/** Without the mark, and the one sign that parts it from the link. */
export const withoutFastTag = (actionUrl: string) => {
  const at = actionUrl.indexOf(FAST_PUSH_TAG);
  return at < 0 ? actionUrl : actionUrl.slice(0, Math.max(0, at - 1));
};

const fastLink = (actionUrl = '') => {
  const link = withoutFastTag(actionUrl);
  return link !== actionUrl && isWebAddress(link) ? link : undefined;
};
