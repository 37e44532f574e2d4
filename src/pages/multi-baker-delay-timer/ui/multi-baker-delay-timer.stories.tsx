/*
 * Shows the delay timer with the very times and default that the page's index exports, and logs
 * what is submitted.
 */
import type {DelayListFormProps} from '@/widgets/delay-timer-form';
import {MultiBakerDelayTimer} from './multi-baker-delay-timer';
import {defaultTimerTime, timerTimeList} from './timer-times';

export default {
  title: 'ui/pages/MultiBakerDelayTimer',
  component: MultiBakerDelayTimer,
  args: {timerTimeList, defaultTimerTime},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const OvenDelayTimerStory = (args: DelayListFormProps) => <MultiBakerDelayTimer {...args} />;
