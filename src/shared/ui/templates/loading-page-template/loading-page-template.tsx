import {Box, Spinner} from '../../atoms';
import type {Palette} from '../../theme';
import {PageTemplate} from '../page-template';

export type LoadingPageTemplateProps = {backgroundColor?: keyof Palette['background']};

export const LoadingPageTemplate = ({backgroundColor = 'primary'}: LoadingPageTemplateProps) => (
  <PageTemplate isScrollable backgroundVariant={backgroundColor}>
    <Box flexGrow={1} alignItems="center" justifyContent="center">
      <Spinner />
    </Box>
  </PageTemplate>
);
