/*
 * Storybook story for the page that sets a start time; the submitted time is logged as an action.
 */
import {AirCleanerDelayTimer, type AirCleanerDelayTimerProps} from './air-cleaner-delay';

export default {
  title: 'AirCleanerSchedule',
  component: AirCleanerDelayTimer,
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const AirCleanerDelayStory = (args: AirCleanerDelayTimerProps) => <AirCleanerDelayTimer {...args} />;
