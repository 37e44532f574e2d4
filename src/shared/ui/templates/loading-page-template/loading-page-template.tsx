/*
 * Fills a page with a centred spinner, or with a retry notice in its place. Only the presence of
 * `onRetry` switches between them, so a caller has to leave it out while loading goes on.
 */
import {Box, Spinner} from '../../atoms';
import type {Palette} from '../../theme';
import {NotLoaded} from '../not-loaded';
import {PageTemplate} from '../page-template';

export type LoadingPageTemplateProps = {
  backgroundColor?: keyof Palette['background'];
  /** Given when there is nothing more to wait for. */
  onRetry?: () => void;
};

export const LoadingPageTemplate = ({backgroundColor = 'primary', onRetry}: LoadingPageTemplateProps) => (
  <PageTemplate isScrollable backgroundVariant={backgroundColor}>
    {onRetry ? (
      <NotLoaded px={12} onRetry={onRetry} />
    ) : (
      <Box flexGrow={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    )}
  </PageTemplate>
);
