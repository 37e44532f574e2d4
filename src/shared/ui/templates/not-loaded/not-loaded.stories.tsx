/*
 * Shows the failure notice in the story browser, which logs each press on retry.
 */
import {NotLoaded} from './not-loaded';

export default {
  title: 'ui/templates/NotLoaded',
  component: NotLoaded,
  args: {px: 12},
  argTypes: {onRetry: {action: 'onRetry'}},
};

export const NotLoadedStory = (args: Parameters<typeof NotLoaded>[0]) => <NotLoaded {...args} />;
