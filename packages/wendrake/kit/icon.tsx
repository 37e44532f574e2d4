/*
 * Draws one of the named icons as strokes. The view box stays 24 wide at any size, so the lines
 * grow with the icon: at size 48 the stroke of 2 is 4 wide.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {type AssetIcon, Assets} from './assets';
import {type Colour, paint} from './theme';

export type IconProps = {
  icon: AssetIcon;
  size?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  color?: Colour;
  style?: StyleProp<ViewStyle>;
};

/**
 * A `transform` in the caller's style replaces the rotation.
 */
export const Icon = ({icon, size = 22, rotate = 0, color = 'default', style}: IconProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    style={[{transform: [{rotate: `${rotate}deg`}]}, style]}
  >
    <Path
      d={Assets.icons[icon]}
      stroke={paint(color)}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
