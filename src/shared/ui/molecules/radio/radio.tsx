/*
 * Draws a radio button as a bare circle whose border carries the mark. It keeps no selection: a
 * press reports the present one, and the look changes when the caller passes a new `isSelected`.
 */
import {StyleSheet, View} from 'react-native';
import {TouchableOpacity} from '../../atoms';
import {useControlName} from '../../atoms/control-name';
import {useTheme} from '../../theme';

export type RadioProps = {
  isSelected?: boolean;
  isDisabled?: boolean;
  /** Hears of the selection as it is; the caller decides the new one. Without it the circle only shows the selection. */
  onPress?: (isSelected: boolean) => void;
  'aria-label'?: string;
};

export const Radio = ({isSelected = false, isDisabled = false, onPress, 'aria-label': label}: RadioProps) => {
  const {button} = useTheme().palette;
  const name = useControlName(label);
  // A border of 8 on both sides leaves 24 - 2 * 8 = 8 of the background as the dot. A disabled
  // circle keeps its dot but loses the primary colour.
  const look = [
    styles.circle,
    {
      borderWidth: isSelected ? 8 : 2,
      borderColor: isSelected && !isDisabled ? button.primary : button.disableSecondary,
      backgroundColor: isDisabled ? button.secondary : button.tertiary,
    },
  ];
  if (!onPress) return <View style={look} />;
  return (
    <TouchableOpacity
      role="radio"
      aria-label={name}
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={() => onPress(isSelected)}
      style={look}
    />
  );
};

const styles = StyleSheet.create({circle: {width: 24, height: 24, borderRadius: 12}});
