/*
 * Shows the banner in Storybook with one sample notification. Its content is seen only where
 * deviceCategory is not one that the app knows; otherwise the category's name takes its place.
 */
import {NotificationBanner, type NotificationBannerProps} from './notification-banner';

export default {
  title: 'ui/molecules/NotificationBanner',
  component: NotificationBanner,
  args: {
    visible: true,
    notification: {
      id: '1',
      title: 'Чайник вскипел',
      content: 'Вода нагрета до 100 °C',
      isRead: false,
      createDate: '2027-01-01T08:00:00Z',
      deviceCategory: 'KETTLE',
    },
  },
  argTypes: {onPress: {action: 'onPress'}, onPressDone: {action: 'onPressDone'}},
};

export const NotificationBannerStory = (args: NotificationBannerProps) => <NotificationBanner {...args} />;
