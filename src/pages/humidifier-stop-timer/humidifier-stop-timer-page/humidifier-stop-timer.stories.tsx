/*
 * Shows the stop timer page in Storybook, passing the args straight through and logging onSubmit
 * as an action.
 */
import type {StopTimerProps} from '@/widgets/form-page';
import {HumidifierStopTimer} from './humidifier-stop-timer';

export default {
  title: 'HumidifierStopTimer',
  component: HumidifierStopTimer,
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const HumidifierScheduleStory = (args: StopTimerProps) => <HumidifierStopTimer {...args} />;
