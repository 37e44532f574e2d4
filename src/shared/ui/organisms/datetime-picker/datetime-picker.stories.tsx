/*
 * A Storybook entry for DateTimePicker that logs the selected dates.
 */
import {Typography} from '../../atoms';
import {DateTimePicker, type DateTimePickerProps} from './datetime-picker';

/**
 * Today's date is brought within the bounds first, so a clock past `maxDate` opens the picker on 1
 * January 2024.
 */
export default {
  title: 'ui/organisms/DateTimePicker',
  component: DateTimePicker,
  args: {
    minDate: new Date(2020, 0, 1),
    maxDate: new Date(2024, 0, 1),
    value: new Date(),
    pressableNode: <Typography variant="text1">Press me</Typography>,
  },
  argTypes: {onSelect: {action: 'onSelect'}},
};

export const DateTimePickerStory = (args: DateTimePickerProps) => <DateTimePicker {...args} />;
