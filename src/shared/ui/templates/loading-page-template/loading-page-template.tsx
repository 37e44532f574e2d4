import {ActivityIndicator} from 'react-native';
import {Box} from '../../atoms';
import {type Palette, useTheme} from '../../theme';
import {PageTemplate} from '../page-template';

export type LoadingPageTemplateProps = {backgroundColor?: keyof Palette['background']};

export const LoadingPageTemplate = ({backgroundColor = 'primary'}: LoadingPageTemplateProps) => (
  <PageTemplate isScrollable backgroundVariant={backgroundColor}>
    <Box flexGrow={1} alignItems="center" justifyContent="center">
      <ActivityIndicator size={24} color={useTheme().palette.icon.accent} />
    </Box>
  </PageTemplate>
);
