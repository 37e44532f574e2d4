/*
 * Shows the page for a failed support request in Storybook and logs both buttons, retry and close.
 */
import type {ComponentProps} from 'react';
import {SupportFail} from './support-fail';

export default {
  title: 'pages/SupportFail',
  component: SupportFail,
  argTypes: {onPressTryAgain: {action: 'onPressTryAgain'}, onPressDone: {action: 'onPressDone'}},
};

export const SupportFailStory = (args: ComponentProps<typeof SupportFail>) => <SupportFail {...args} />;
