import {View} from 'react-native';
import type {SvgProps} from 'react-native-svg';
import type {Palette} from '../../theme';

export type IconProps = {
  name: string;
  /** A key of the palette's icon colours; null leaves the icon its own colours. */
  color?: keyof Palette['icon'] | null;
  /** A colour value that wins over `color`. */
  strictColor?: string | null;
  size?: number;
  svgProps?: SvgProps;
};

export const Icon = ({size = 24}: IconProps) => <View style={{width: size, height: size}} />;
