/*
 * Shows the page of a single unread notification with a link button whose press does nothing. The
 * sample has no imageUrl, so no illustration appears until one is added to the args.
 */
import {noop} from '@/shared/lib/handlers';
import {NotificationDetails, type NotificationDetailsProps} from './notification-details';

export default {
  title: 'pages/NotificationDetails',
  component: NotificationDetails,
  args: {
    notification: {
      id: '1',
      title: 'Новые рецепты',
      content: 'Десять супов, которые мультиварка сварит сама.',
      isRead: false,
      createDate: '2027-01-15T09:30:00Z',
      actionUrl: 'https://corvane.example/recipes',
    },
    action: {title: 'Перейти по ссылке', onPress: noop},
  },
};

export const NotificationDetailsDefault = (args: NotificationDetailsProps) => (
  <NotificationDetails {...args} />
);
