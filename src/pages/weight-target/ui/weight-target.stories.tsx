/*
 * Shows the weight goal page in Storybook with a goal of 70500 grams and a header button setter
 * that does nothing.
 */
import {noop} from '@/shared/lib/handlers';
import {WeightTarget, type WeightTargetProps} from './weight-target';

export default {
  title: 'pages/WeightTarget',
  component: WeightTarget,
  args: {isLoading: false, currentWeightGoal: 70500, setSubmitButton: noop},
  argTypes: {onCreate: {action: 'onCreate'}},
};

export const WeightTargetStory = (args: WeightTargetProps) => <WeightTarget {...args} />;
