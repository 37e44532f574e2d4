/*
 * Shows the page for an empty scan in Storybook and logs both of its buttons, retry and support,
 * as actions.
 */
import type {ComponentProps} from 'react';
import {ScanningNotFound} from './scanning-not-found';

export default {
  title: 'ui/pages/ScanningNotFound',
  component: ScanningNotFound,
  argTypes: {onConnectionRetry: {action: 'onConnectionRetry'}, onSupportClick: {action: 'onSupportClick'}},
};

export const ScanningNotFoundStory = (args: ComponentProps<typeof ScanningNotFound>) => (
  <ScanningNotFound {...args} />
);
