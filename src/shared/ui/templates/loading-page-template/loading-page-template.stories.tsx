/*
 * Shows the loading page in the story browser; without `onRetry` in `args` it starts with the
 * spinner.
 */
import {LoadingPageTemplate, type LoadingPageTemplateProps} from './loading-page-template';

export default {
  title: 'ui/templates/LoadingPageTemplate',
  component: LoadingPageTemplate,
  args: {backgroundColor: 'primary'},
};

export const LoadingPageTemplateStory = (args: LoadingPageTemplateProps) => <LoadingPageTemplate {...args} />;
