/*
 * Shows the search page in Storybook with a line of sample content, and logs the calls of its two
 * callbacks as actions.
 */
import {Typography} from '../../atoms';
import {SearchPageTemplate, type SearchPageTemplateProps} from './search-page-template';

export default {
  title: 'ui/templates/SearchPageTemplate',
  component: SearchPageTemplate,
  args: {children: <Typography variant="text1">Content</Typography>},
  argTypes: {onBack: {action: 'onBack'}, onSearchChange: {action: 'onSearchChange'}},
};

export const SearchPageTemplateStory = (args: SearchPageTemplateProps) => <SearchPageTemplate {...args} />;
