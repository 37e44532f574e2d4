/*
 * Centres a title on a background from the theme, with an optional subtitle in the same type style
 * and optional content below. Without props it shows the default title on the primary background.
 */
import type {ReactNode} from 'react';
import {Box, Typography} from '../../atoms';
import {type Palette, useTheme} from '../../theme';

export type StubTemplateProps = {
  title?: string;
  subtitle?: string;
  /**
   * A key of the palette, not a colour, so the page follows the light or dark theme.
   */
  variant?: keyof Palette['background'];
  children?: ReactNode;
};

/** A page that has only a message to show. */
export const StubTemplate = ({
  title = 'Coming soon...',
  subtitle,
  variant = 'primary',
  children,
}: StubTemplateProps) => (
  <Box
    flex={1}
    alignItems="center"
    justifyContent="center"
    backgroundColor={useTheme().palette.background[variant]}
  >
    <Typography variant="h1" role="heading" textAlign="center">
      {title}
    </Typography>
    {subtitle && (
      <Typography variant="h1" textAlign="center">
        {subtitle}
      </Typography>
    )}
    {children && <Box mt={16}>{children}</Box>}
  </Box>
);
