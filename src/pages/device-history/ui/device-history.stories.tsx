/*
 * Feeds the history page twelve made-up entries for Storybook, with both loading flags off, so the
 * filled list is what shows.
 */
import {DeviceHistory, type DeviceHistoryProps} from './device-history';

/**
 * The index starts at 0, so ids run from '1' to '12' and stay distinct, as list keys must.
 */
export default {
  title: 'ui/pages/DeviceHistory',
  component: DeviceHistory,
  args: {
    history: Array.from({length: 12}, (_, index) => ({
      id: String(index + 1),
      name: `Программа ${index + 1}`,
      date: '2027-01-15T21:30:00Z',
    })),
    isRefreshing: false,
    isLoading: false,
    emptyHistoryText: ['Истории пока нет'],
  },
  argTypes: {
    onEntryPress: {action: 'onEntryPress'},
    onLoadMore: {action: 'onLoadMore'},
    onRefresh: {action: 'onRefresh'},
  },
};

export const DeviceHistoryStory = (args: DeviceHistoryProps) => <DeviceHistory {...args} />;
