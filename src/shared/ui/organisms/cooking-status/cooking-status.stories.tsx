/*
 * A Storybook entry that centres CookingStatus vertically and offers its statuses in a select.
 */
import {Box} from '../../atoms';
import {CookingStatus, type CookingStatusProps} from './cooking-status';

/**
 * Without `isResolutionSeconds` the 300 are minutes: 75 of them are left, so the elapsed share is
 * 225 / 300 = 0.75.
 */
export default {
  title: 'ui/organisms/CookingStatus',
  component: CookingStatus,
  args: {
    status: 'fillTimer',
    statusText: 'Статус готовки',
    loaderText: 'Готово',
    cookingTime: 300,
    timeHours: 1,
    timeMinutes: 15,
    delayedHours: 1,
    delayedMinutes: 15,
    temperature: 83,
  },
  argTypes: {
    status: {control: 'select', options: ['disabled', 'fill', 'loaderTimer', 'fillTimer', 'loader']},
  },
};

export const CookingStatusStory = (args: CookingStatusProps) => (
  <Box flex={1} justifyContent="center">
    <CookingStatus {...args} />
  </Box>
);
