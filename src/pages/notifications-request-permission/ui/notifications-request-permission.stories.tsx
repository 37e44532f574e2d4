/*
 * Shows the permission page with both answers logged as actions. The args are typed from the
 * component itself, so they follow whatever props it takes.
 */
import type {ComponentProps} from 'react';
import {NotificationsRequestPermission} from './notifications-request-permission';

export default {
  title: 'ui/pages/NotificationsRequestPermission',
  component: NotificationsRequestPermission,
  argTypes: {
    onNotificationAllow: {action: 'onNotificationAllow'},
    onNotificationDeny: {action: 'onNotificationDeny'},
  },
};

export const NotificationsRequestPermissionStory = (
  args: ComponentProps<typeof NotificationsRequestPermission>,
) => <NotificationsRequestPermission {...args} />;
