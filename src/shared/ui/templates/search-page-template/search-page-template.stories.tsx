import {Text} from 'react-native';
import {SearchPageTemplate, type SearchPageTemplateProps} from './search-page-template';

export default {
  title: 'ui/templates/SearchPageTemplate',
  component: SearchPageTemplate,
  args: {children: <Text>Content</Text>},
  argTypes: {onBack: {action: 'onBack'}, onSearchChange: {action: 'onSearchChange'}},
};

export const SearchPageTemplateStory = (args: SearchPageTemplateProps) => <SearchPageTemplate {...args} />;
