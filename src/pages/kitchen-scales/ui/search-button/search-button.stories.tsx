/*
 * Shows the search button on a light grey box, against which its own background and round corners
 * stand out.
 */
import {Box} from '@/shared/ui/atoms';
import {SearchButton, type SearchButtonProps} from './search-button';

export default {
  title: 'ui/pages/kitchen-scales/SearchButton',
  component: SearchButton,
  argTypes: {onChoicePress: {action: 'onChoicePress'}, onSearchPress: {action: 'onSearchPress'}},
};

export const SearchButtonStory = (args: SearchButtonProps) => (
  <Box p={12} backgroundColor="#eee">
    <SearchButton {...args} />
  </Box>
);
