/*
 * Shows the page with the ready link in Storybook and logs onShare and onCopy as actions.
 */
import type {ComponentProps} from 'react';
import {ShareSuccess} from './share-success';

export default {
  title: 'ui/pages/ShareSuccess',
  component: ShareSuccess,
  argTypes: {onShare: {action: 'onShare'}, onCopy: {action: 'onCopy'}},
};

export const ShareSuccessStory = (args: ComponentProps<typeof ShareSuccess>) => <ShareSuccess {...args} />;
