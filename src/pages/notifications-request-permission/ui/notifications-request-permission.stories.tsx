import {
  NotificationsRequestPermission,
  type NotificationsRequestPermissionProps,
} from './notifications-request-permission';

export default {
  title: 'ui/pages/NotificationsRequestPermission',
  component: NotificationsRequestPermission,
  argTypes: {
    onNotificationAllow: {action: 'onNotificationAllow'},
    onNotificationDeny: {action: 'onNotificationDeny'},
  },
};

export const NotificationsRequestPermissionStory = (args: NotificationsRequestPermissionProps) => (
  <NotificationsRequestPermission {...args} />
);
