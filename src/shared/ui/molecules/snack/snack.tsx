/*
 * Draws a bar with a message that can be pressed and at most one control beside it. `Snack` picks
 * the colours from the theme and the type, and passes the props it doesn't use itself on to
 * `Control`. Nothing here hides the snack: presses go to the caller's handlers.
 */
import {StyleSheet, View} from 'react-native';
import {getInsets} from '@/shared/lib/insets';
import type {SnackType} from '@/shared/lib/snack';
import {Icon, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {getSnackBackgroundColor, getSnackButtonColor, getSnackTextColor} from './colours';

export type SnackProps = {
  message: string;
  type?: SnackType;
  /**
   * Hears of presses on the message, not on the control. Without it the message can't be focused.
   */
  onPress?: () => void;
  withClose?: boolean;
  onClose?: () => void;
  /** Offers "Обновить" in place of the close icon; needs `onAction`. */
  withUpdate?: boolean;
  onAction?: () => void;
};

/** One message in its coloured bar. */
export const Snack = ({message, type = 'info', onPress, ...controls}: SnackProps) => {
  const theme = useTheme();
  return (
    <View style={[styles.bar, {backgroundColor: getSnackBackgroundColor(theme, type)}]}>
      <TouchableOpacity activeOpacity={1} focusable={!!onPress} onPress={onPress} style={styles.message}>
        <Typography variant="text2" color={getSnackTextColor(theme, type)}>
          {message}
        </Typography>
      </TouchableOpacity>
      <Control {...controls} color={getSnackButtonColor(theme, type)} />
    </View>
  );
};

type ControlProps = Omit<SnackProps, 'message' | 'type' | 'onPress'> & {color: string};

/**
 * `withUpdate` is asked first and wins over `withClose`: with both set there is no close icon,
 * even when `onAction` is absent and nothing is drawn.
 */
const Control = ({withClose, onClose, withUpdate, onAction, color}: ControlProps) => {
  if (withUpdate) {
    return onAction ? (
      <TouchableOpacity onPress={onAction} hitSlop={getInsets(12)} style={styles.control}>
        <Typography variant="text2" color={color}>
          Обновить
        </Typography>
      </TouchableOpacity>
    ) : null;
  }
  return withClose ? (
    <TouchableOpacity
      aria-label="close-button"
      onPress={onClose}
      hitSlop={getInsets(12)}
      style={styles.control}
    >
      <Icon name="IconXOff" size={24} strictColor={color} />
    </TouchableOpacity>
  ) : null;
};

/**
 * The message takes the free width, which keeps the control at the right edge. Its padding of 16
 * also parts the two, so the control needs a margin on the right only.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', borderRadius: 12},
  message: {flex: 1, padding: 16},
  control: {marginRight: 16},
});
