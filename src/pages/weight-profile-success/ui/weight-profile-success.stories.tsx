/*
 * Shows the notice that the profile was saved; its single button appears as an action.
 */
import type {ComponentProps} from 'react';
import {WeightProfileSuccess} from './weight-profile-success';

export default {
  title: 'ui/pages/WeightProfileSuccess',
  component: WeightProfileSuccess,
  argTypes: {onContinue: {action: 'onContinue'}},
};

export const WeightProfileSuccessStory = (args: ComponentProps<typeof WeightProfileSuccess>) => (
  <WeightProfileSuccess {...args} />
);
