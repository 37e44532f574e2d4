/*
 * Shows AirCleaningStatus in the middle of the screen, with a control to switch between five
 * states.
 */
import {Box} from '../../atoms';
import {AirCleaningStatus, type AirCleaningStatusProps} from './air-cleaning-status';

/**
 * Both the running time and the delay are set to 1 hour 15 minutes, so either kind of timer has
 * something to show.
 */
export default {
  title: 'ui/organisms/CookingStatus',
  component: AirCleaningStatus,
  args: {
    status: 'fillTimer',
    statusText: 'Статус готовки',
    loaderText: 'Готово',
    timeHours: 1,
    timeMinutes: 15,
    delayedHours: 1,
    delayedMinutes: 15,
  },
  argTypes: {
    status: {control: 'select', options: ['disabled', 'fill', 'loaderTimer', 'fillTimer', 'loader']},
  },
};

export const CookingStatusStory = (args: AirCleaningStatusProps) => (
  <Box flex={1} justifyContent="center">
    <AirCleaningStatus {...args} />
  </Box>
);
