import {NotificationItem, type NotificationItemProps} from './notification-item';

export default {
  title: 'entities/notifications/NotificationItem',
  component: NotificationItem,
  args: {
    id: '1',
    title: 'Очистите чайник',
    content: 'За месяц он вскипел сто раз: проверьте, нет ли накипи.',
    isRead: false,
    createDate: '2027-01-15T09:30:00Z',
    deviceCategory: 'KETTLE',
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const NotificationItemStory = (args: NotificationItemProps) => <NotificationItem {...args} />;
