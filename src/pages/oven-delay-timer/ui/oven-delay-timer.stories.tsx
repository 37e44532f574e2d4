/*
 * Shows the oven's delay page with the same list of times and default that the page's index
 * exports, and logs the submitted choice.
 */
import type {DelayListFormProps} from '@/widgets/delay-timer-form';
import {OvenDelayTimer} from './oven-delay-timer';
import {defaultTimerTime, timerTimeList} from './timer-times';

export default {
  title: 'ui/pages/OvenDelayTimer',
  component: OvenDelayTimer,
  args: {timerTimeList, defaultTimerTime},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const OvenDelayTimerStory = (args: DelayListFormProps) => <OvenDelayTimer {...args} />;
