/*
 * Shows the list with four notifications, two unread ones that carry a link and two read ones that
 * name a device category. Neither loading nor refreshing is on, and notifications are enabled, so
 * the rows appear without the header that asks to switch them on.
 */
import {Notifications, type NotificationsProps} from './notifications';

/**
 * Shared by the two unread samples. The samples about devices go without a link.
 */
const link = 'https://corvane.example/news';
/**
 * One date for all four samples, so the order on screen is simply that of the array.
 */
const createDate = '2027-01-15T09:30:00Z';

export default {
  title: 'ui/pages/Notifications',
  component: Notifications,
  args: {
    notifications: [
      {id: '1', title: 'Новые рецепты', content: 'Десять супов', isRead: false, createDate, actionUrl: link},
      {
        id: '2',
        title: 'Скидки на чайники',
        content: 'До пятницы',
        isRead: false,
        createDate,
        actionUrl: link,
      },
      {
        id: '3',
        title: 'Очистите чайник',
        content: 'Проверьте, нет ли накипи',
        isRead: true,
        createDate,
        deviceCategory: 'KETTLE',
      },
      {
        id: '4',
        title: 'Каша готова',
        content: 'Приятного аппетита',
        isRead: true,
        createDate,
        deviceCategory: 'MULTICOOKER',
      },
    ],
    isLoading: false,
    isRefreshing: false,
    isFetchingMore: false,
    isNotificationsEnabled: true,
  },
  argTypes: {
    onNotificationPress: {action: 'onNotificationPress'},
    onSettingsPress: {action: 'onSettingsPress'},
    onLoadMore: {action: 'onLoadMore'},
    onRefresh: {action: 'onRefresh'},
    onDelete: {action: 'onDelete'},
  },
};

export const NotificationsStory = (args: NotificationsProps) => <Notifications {...args} />;
