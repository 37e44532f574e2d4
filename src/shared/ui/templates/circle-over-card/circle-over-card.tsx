/*
 * Splits the space it is given between an area that centres a picture cropped to a circle and a
 * card with the children. One caption element is built first and placed in just one of the two, as
 * `isOuterTitle` chooses. The two parts come back as a fragment, so the parent has to be a column
 * with height to spare, or the upper part has nothing to grow into.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useOpenedPage} from '@/shared/platform/page-focus';
import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';

export type CaptionProps = {title?: string; subtitle?: string};

type CircleOverCardProps = CaptionProps & {
  /**
   * Half of it is the corner radius: 302 gives 151, a full circle.
   */
  diameter: number;
  picture?: ReactNode;
  /** Puts the caption under the circle; else it opens the card. */
  isOuterTitle?: boolean;
  children?: ReactNode;
};

/** A picture in a circle that takes the height left by the card below it. */
export const CircleOverCard = ({
  diameter,
  picture,
  isOuterTitle = false,
  title,
  subtitle,
  children,
}: CircleOverCardProps) => {
  const {background} = useTheme().palette;
  const {bottom} = useSafeAreaInsets();
  // With a bottom inset of 34 the card ends in 24 + 34 = 58, or 18 + 34 = 52 when the caption is
  // outside.
  const space = isOuterTitle ? 18 : 24;
  const caption = <Caption title={title} subtitle={subtitle} />;
  return (
    <>
      <Box
        flexGrow={1}
        flexShrink={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor={background.additional}
      >
        <View
          style={{
            width: diameter,
            height: diameter,
            borderRadius: diameter / 2,
            overflow: 'hidden',
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: background.primary,
          }}
        >
          {picture}
        </View>
        {isOuterTitle && (
          <Box width="100%" px={12} py={32}>
            {caption}
          </Box>
        )}
      </Box>
      <Box px={12} pt={space} pb={space + bottom} backgroundColor={background.primary}>
        {!isOuterTitle && caption}
        {children}
      </Box>
    </>
  );
};

const Caption = ({title, subtitle}: CaptionProps) => {
  const {text} = useTheme().palette;
  // Called with an undefined title too, since a hook can't stand behind a condition.
  useOpenedPage(title);
  return (
    <>
      {title && (
        <Typography variant="h1" role="heading" mb="2px">
          {title}
        </Typography>
      )}
      {subtitle && (
        <Typography variant="text2" color={text.secondary}>
          {subtitle}
        </Typography>
      )}
    </>
  );
};
