/*
 * Shows the page for a sent support request in Storybook and logs onPressDone, its only button.
 */
import type {ComponentProps} from 'react';
import {SupportSuccess} from './support-success';

export default {
  title: 'pages/SupportSuccess',
  component: SupportSuccess,
  argTypes: {onPressDone: {action: 'onPressDone'}},
};

export const SupportSuccessStory = (args: ComponentProps<typeof SupportSuccess>) => (
  <SupportSuccess {...args} />
);
