/*
 * Shows an unread notification row in Storybook and logs its presses.
 */
import {NotificationItem, type NotificationItemProps} from './notification-item';

export default {
  title: 'entities/notifications/NotificationItem',
  component: NotificationItem,
  args: {
    id: '1',
    title: 'Очистите чайник',
    content: 'За месяц он вскипел сто раз: проверьте, нет ли накипи.',
    isRead: false,
    date: '15 января, 09:30',
    deviceCategory: 'KETTLE',
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const NotificationItemDefault = (args: NotificationItemProps) => <NotificationItem {...args} />;
