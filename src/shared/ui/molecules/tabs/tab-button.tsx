/*
 * Draws one tab in the look of its type, active or resting. It keeps no state: a press is only
 * reported, and `isActive` comes from the bar.
 */
import type {DimensionValue} from 'react-native';
import {TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {looks, type TabsType} from './looks';

type Props = {
  label: string;
  type: TabsType;
  isActive: boolean;
  /**
   * A percentage in a bar of equal columns; left undefined in a scrolling one, where no width is
   * set.
   */
  width?: DimensionValue;
  onPress: () => void;
};

export const TabButton = ({label, type, isActive, width, onPress}: Props) => {
  const {palette} = useTheme();
  const look = looks[type];
  return (
    <TouchableOpacity
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[{width}, (isActive ? look.active : look.resting)(palette)]}
    >
      <Typography
        variant={look.label}
        color={palette.text[isActive ? 'primary' : look.restingLabel]}
        numberOfLines={1}
        textAlign="center"
      >
        {label}
      </Typography>
    </TouchableOpacity>
  );
};
