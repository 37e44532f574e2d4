/*
 * Shows the timer form in Storybook without a program, so only the start can be set.
 */
import {noop} from '@/shared/lib/handlers';
import {DelayTimerForm, type DelayTimerFormProps} from './delay-timer-form';

export default {
  title: 'widgets/DelayTimerForm',
  component: DelayTimerForm,
  args: {isLoading: false, onSubmit: noop},
};

export const Default = (args: DelayTimerFormProps) => <DelayTimerForm {...args} />;
