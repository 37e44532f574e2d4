import {memo} from 'react';
import type {SvgProps} from 'react-native-svg';
import {findIcon, IconCorvaneC, type IconName} from '../../icons';
import {type Palette, useTheme} from '../../theme';

export type IconProps = {
  /** The brand's mark stands in for a name that the set lacks. */
  name?: IconName | null;
  /** A key of the palette's icon colours; null leaves the icon its own colours. */
  color?: keyof Palette['icon'] | null;
  /** A colour value that wins over `color`. */
  strictColor?: string | null;
  size?: number;
  svgProps?: SvgProps;
};

/** Draws anew only when it changes itself: a drawing is the dearest part of many rows. */
export const Icon = memo(({name, color = 'primary', strictColor, size, svgProps}: IconProps) => {
  const {icon} = useTheme().palette;
  const Drawing = findIcon(name) ?? IconCorvaneC;
  return <Drawing {...svgProps} color={strictColor ?? (color ? icon[color] : undefined)} size={size} />;
});
