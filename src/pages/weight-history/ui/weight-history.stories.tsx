/*
 * Shows two weeks of weighings, one a day, newest first.
 */
import {WeightHistory, type WeightHistoryProps} from './weight-history';

/**
 * In milliseconds, to step back from 27 January: day 13 falls on 14 January with 71500 - 13 * 130
 * = 69810 grams.
 */
const DAY = 24 * 60 * 60 * 1000;

export default {
  title: 'ui/pages/WeightHistory',
  component: WeightHistory,
  args: {
    isLoading: false,
    isRefreshing: false,
    history: Array.from({length: 14}, (_, day) => ({
      id: String(day),
      weight: 71500 - day * 130,
      date: new Date(Date.UTC(2023, 0, 27, 15, 8) - day * DAY),
    })),
  },
  argTypes: {
    onEntryPress: {action: 'onEntryPress'},
    onEndReached: {action: 'onEndReached'},
    onRefetch: {action: 'onRefetch'},
  },
};

export const WeightHistoryStory = (args: WeightHistoryProps) => <WeightHistory {...args} />;
