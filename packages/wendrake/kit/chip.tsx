/*
 * Draws a small choice that announces itself as a radio button. It keeps no selection of its own:
 * the parent passes `selected` and changes it in answer to `onPress`.
 */
import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';
import {theme} from './theme';
import {Typography} from './typography';

type Props = {title: string; selected?: boolean; onPress?: () => void; style?: StyleProp<ViewStyle>};

export const Chip = ({title, selected = false, onPress, style}: Props) => (
  <TouchableOpacity
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.chip, selected && styles.selected, style]}
  >
    <Typography variant="body2" color={selected ? 'inactive' : 'primary'}>
      {title}
    </Typography>
  </TouchableOpacity>
);

/**
 * The selected fill and then the caller's style are laid over the grey, so the caller's wins.
 */
const styles = StyleSheet.create({
  chip: {borderRadius: 5, paddingHorizontal: 8, paddingVertical: 4, backgroundColor: '#dedede'},
  selected: {backgroundColor: theme.colors.foreground.primary},
});
