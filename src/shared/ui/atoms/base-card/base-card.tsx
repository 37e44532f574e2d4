/*
 * Draws a view on one of the theme's layer colours, with a corner radius of 12 as its base style.
 */
import {View, type ViewProps} from 'react-native';
import {
  type BorderProps,
  type FlexboxProps,
  type LayoutProps,
  type RadiusProps,
  resolveStyleProps,
  type SpacingProps,
} from '../../style-props';
import {type Palette, useTheme} from '../../theme';

export type BaseCardProps = ViewProps &
  SpacingProps &
  FlexboxProps &
  LayoutProps &
  BorderProps &
  RadiusProps & {color?: keyof Palette['layer']};

/**
 * `color` is a key of the palette's layers, not a colour value, so the card follows the theme.
 */
export const BaseCard = ({color = 'primary', ...props}: BaseCardProps) => {
  const {layer} = useTheme().palette;
  return <View {...resolveStyleProps(props, {borderRadius: 12, backgroundColor: layer[color]})} />;
};
