/*
 * Draws a text in one of the theme's variants, with style props on top. The children are first
 * joined into one piece, if they can be; a heading that is then a plain string is also measured,
 * so that its letters grow only as far as its longest word allows. The styles are made once for
 * each theme and shared by its texts.
 */
import {Text, type TextProps, type TextStyle} from 'react-native';
import {
  type ColourProps,
  type FlexboxProps,
  type FontProps,
  type LayoutProps,
  resolveStyleProps,
  type SpacingProps,
} from '../../style-props';
import {type Theme, type TypographyVariant, useTheme} from '../../theme';
import {inOnePiece} from './one-piece';
import {useLetters} from './steady-letters';
import {WholeWords} from './whole-words';

export type TypographyProps = TextProps &
  SpacingProps &
  FontProps &
  ColourProps &
  LayoutProps &
  FlexboxProps & {variant: TypographyVariant};

/** A heading is so large already that enlarged letters could break its words. */
export const Typography = (props: TypographyProps) => {
  const children = inOnePiece(props.children);
  const letters = <Letters {...props}>{children}</Letters>;
  // Children that hold elements stay as they are: there is no single string to measure.
  if (!isHeading(props.variant) || typeof children !== 'string') return letters;
  return (
    <WholeWords texts={[[children, props.variant]]} taken={24}>
      {letters}
    </WholeWords>
  );
};

/**
 * A component of its own, since `useLetters` reads the context around it: called in `Typography`,
 * it would miss the limit that `WholeWords` sets below.
 */
const Letters = ({variant, ...props}: TypographyProps) => (
  <Text {...resolveStyleProps(props, useLetters(textStyles(useTheme())[variant]))} />
);

const isHeading = (variant: TypographyVariant) => variant === 'h1' || variant === 'title1';

type TextStyles = Record<TypographyVariant, TextStyle>;
/**
 * Keyed by the theme object itself: a theme changed in place would keep its old styles.
 */
const stylesByTheme = new WeakMap<Theme, TextStyles>();

/** One lasting style for each variant of a theme. The font's family carries its weight. */
function textStyles(theme: Theme) {
  const known = stylesByTheme.get(theme);
  if (known) return known;
  const color = theme.palette.text.primary;
  const styles = Object.fromEntries(
    Object.entries(theme.typography).map(([variant, {fontWeight, ...font}]) => [
      variant,
      {...font, color, textTransform: 'none'},
    ]),
  ) as TextStyles;
  stylesByTheme.set(theme, styles);
  return styles;
}
