/*
 * Shows the message for an empty product list in a story, with a radio control to go through its
 * variants and a logged action for its button.
 */
import {Box, Typography} from '@/shared/ui/atoms';
import {EmptyResult, type EmptyResultProps} from './empty-result';

/**
 * The options repeat the keys of the variants table by hand, so a new variant has to be added here
 * too.
 */
export default {
  title: 'ui/pages/kitchen-scales/EmptyResult',
  component: EmptyResult,
  args: {variant: 'NO_SCALES'},
  argTypes: {
    variant: {
      control: 'radio',
      options: [
        'EMPTY_FAVORITES',
        'NOT_FOUND',
        'NO_DEVICE_CONNECTION',
        'NO_INTERNET_CONNECTION',
        'NO_SCALES',
        'SEARCH_PLACEHOLDER',
      ],
    },
    onActionButton: {action: 'onActionButton'},
  },
};

/**
 * The outer box fills the height, which gives the variants that grow some room to spread in.
 */
export const EmptyResultStory = (args: EmptyResultProps) => (
  <Box flex={1}>
    <Typography variant="caption1">Some contentSome contentSome contentSome contentSome content</Typography>
    <EmptyResult {...args} />
  </Box>
);
