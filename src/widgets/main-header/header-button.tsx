/*
 * Draws a round, outlined button around whatever it is given. The name is not shown but read out
 * by screen readers, which matters as the content may be a bare icon.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {TouchableOpacity} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';

type Props = {name: string; onPress: () => void; children: ReactNode};

export const HeaderButton = ({name, onPress, children}: Props) => (
  <TouchableOpacity
    aria-label={name}
    onPress={onPress}
    style={[styles.button, {borderColor: useTheme().palette.content.surface}]}
  >
    {children}
  </TouchableOpacity>
);

/**
 * The radius is half of the side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
