import {View} from 'react-native';
import {useTheme} from '../../theme';

export type DotProps = {size?: number; color?: string};

/**
 * Half the size as radius makes the square a circle. Without a `color` it takes the theme's
 * accent.
 */
export const Dot = ({size = 7, color}: DotProps) => {
  const {icon} = useTheme().palette;
  return (
    <View
      style={{width: size, height: size, borderRadius: size / 2, backgroundColor: color ?? icon.accent}}
    />
  );
};
