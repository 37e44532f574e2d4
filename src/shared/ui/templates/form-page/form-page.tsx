import type {ReactNode} from 'react';
import {Keyboard} from 'react-native';
import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {KeyboardAvoidingWithSafeAreaTemplate} from '../keyboard-avoiding-with-safe-area-template';
import {PageTemplate, type PageTemplateProps} from '../page-template';

export type FormPageProps = {
  title?: string;
  subtitle?: string;
  /** Stands at the lower edge, or after the fields where they fill the screen. */
  footer?: ReactNode;
  background?: PageTemplateProps['backgroundVariant'];
  children: ReactNode;
};

/** A page with fields to fill in. While the keyboard is open a press on a button counts, and a drag puts it away. */
export const FormPage = ({title, subtitle, footer, background = 'primary', children}: FormPageProps) => {
  const {text} = useTheme().palette;
  return (
    <KeyboardAvoidingWithSafeAreaTemplate>
      <PageTemplate
        isScrollable
        backgroundVariant={background}
        scrollViewProps={{keyboardShouldPersistTaps: 'handled', onScrollBeginDrag: Keyboard.dismiss}}
      >
        <Box flexGrow={1} p={12} style={{gap: 8}}>
          {title && (
            <Typography variant="h1" role="heading">
              {title}
            </Typography>
          )}
          {subtitle && (
            <Typography variant="text2" color={text.secondary} mb="8px">
              {subtitle}
            </Typography>
          )}
          {children}
          {footer && (
            <Box mt="auto" pt={16}>
              {footer}
            </Box>
          )}
        </Box>
      </PageTemplate>
    </KeyboardAvoidingWithSafeAreaTemplate>
  );
};
