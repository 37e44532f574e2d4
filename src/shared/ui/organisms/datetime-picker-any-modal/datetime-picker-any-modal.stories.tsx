/*
 * A Storybook entry for DateTimeAnyModalPicker, with its onSelect calls logged as actions.
 */
import {Typography} from '../../atoms';
import {DateTimeAnyModalPicker, type DateTimeAnyModalPickerProps} from './datetime-picker-any-modal';

/**
 * Once the clock is past `maxDate`, the wheel starts at that bound, because DateWheel limits what
 * it shows.
 */
export default {
  title: 'ui/organisms/DateTimeAnyModalPicker',
  component: DateTimeAnyModalPicker,
  args: {
    minDate: new Date(2020, 0, 1),
    maxDate: new Date(2024, 0, 1),
    value: new Date(),
    pressableNode: <Typography variant="text1">Press me</Typography>,
  },
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const DateTimePickerStory = (args: DateTimeAnyModalPickerProps) => (
  <DateTimeAnyModalPicker {...args} />
);
