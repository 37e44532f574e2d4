/*
 * Gives a page its full height and a background from the theme, with the body either placed
 * directly or wrapped in a scroll view. `style` comes last on the outer view, so it can override
 * both.
 */
import type {ComponentProps, ReactNode} from 'react';
import {ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';
import {Scrolled} from '@/shared/platform/page-width';
import {type Palette, useTheme} from '../../theme';

export type PageTemplateProps = {
  backgroundVariant?: keyof Palette['background'];
  /** Stays above the body and never scrolls. */
  header?: ReactNode;
  isScrollable?: boolean;
  /**
   * Ignored unless `isScrollable`. Its content style is merged after `flexGrow: 1` instead of
   * replacing it, so that a short body can still fill the height.
   */
  scrollViewProps?: ComponentProps<typeof ScrollView>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of nearly every page. */
export const PageTemplate = ({
  backgroundVariant = 'secondary',
  header,
  isScrollable = false,
  scrollViewProps,
  style,
  children,
}: PageTemplateProps) => {
  const backgroundColor = useTheme().palette.background[backgroundVariant];
  return (
    <View style={[{flex: 1, backgroundColor}, style]}>
      {header}
      {isScrollable ? (
        <ScrollView
          {...scrollViewProps}
          contentContainerStyle={[{flexGrow: 1}, scrollViewProps?.contentContainerStyle]}
        >
          <Scrolled>{children}</Scrolled>
        </ScrollView>
      ) : (
        children
      )}
    </View>
  );
};
