/*
 * Shows the dot in the middle of the screen, at 16 instead of its default 7.
 */
import {Box} from '../box';
import {Dot, type DotProps} from './dot';

export default {title: 'ui/atoms/Dot', component: Dot, args: {size: 16}};

export const DotDefault = (args: DotProps) => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Dot {...args} />
  </Box>
);
