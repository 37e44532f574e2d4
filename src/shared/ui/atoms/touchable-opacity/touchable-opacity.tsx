import type {ComponentProps} from 'react';
import {type AccessibilityRole, type Role, TouchableOpacity as Touchable} from 'react-native';

export type TouchableOpacityProps = Omit<ComponentProps<typeof Touchable>, 'role' | 'accessibilityRole'> & {
  role?: Extract<Role, AccessibilityRole>;
};

/** Whatever can be pressed; a button to a screen reader unless it says otherwise. */
export const TouchableOpacity = ({role = 'button', ...props}: TouchableOpacityProps) => (
  // The phone's own component reads the old name of the role only.
  <Touchable accessibilityRole={role} {...props} />
);
