/*
 * Shows texts in the theme's variants: one story takes variant and text from its args, the other
 * sets a list of them, each reading its own name.
 */
import type {TypographyVariant} from '../../theme';
import {Typography, type TypographyProps} from './typography';

export default {
  title: 'ui/atoms/Typography',
  component: Typography,
  args: {variant: 'h0', children: 'Example text'},
};

/**
 * The type doesn't demand completeness: a new variant must be added here by hand.
 */
const variants: TypographyVariant[] = [
  'h0',
  'h1',
  'title1',
  'title2',
  'subtitle',
  'text1',
  'text2',
  'subtext',
  'label',
  'caption1',
  'caption2',
  'captionTab',
  'button1',
];

export const TypographyStory = (args: TypographyProps) => <Typography {...args} />;

export const AllVariantsStory = () =>
  variants.map(variant => (
    <Typography key={variant} variant={variant} mb={16}>
      {variant}
    </Typography>
  ));
