import type {ComponentProps} from 'react';
import {type AccessibilityRole, type Role, TouchableOpacity as Touchable} from 'react-native';
import {TouchArea} from '@/shared/platform/touch-area';
import {useRowDeletion} from './row-deletion';

export type TouchableOpacityProps = Omit<ComponentProps<typeof Touchable>, 'role' | 'accessibilityRole'> & {
  role?: Extract<Role, AccessibilityRole>;
};

/** Whatever can be pressed; a button to a screen reader unless it says otherwise. */
export const TouchableOpacity = ({role = 'button', children, ...props}: TouchableOpacityProps) => (
  // The phone's own component reads the old name of the role only.
  <Touchable
    accessibilityRole={role}
    {...(role === 'button' && pressed(props['aria-selected']))}
    {...(chosenBySpace.has(role) && spaceKey)}
    {...useRowDeletion(role)}
    {...props}
  >
    <TouchArea hitSlop={props.hitSlop} />
    {children}
  </Touchable>
);

/** A browser tells nobody that a button is selected, but that it is pressed. */
const pressed = (isSelected?: boolean) => isSelected !== undefined && {'aria-pressed': isSelected};

/** In a browser the space bar presses a button by itself, but none of these. */
const chosenBySpace = new Set<Role>(['checkbox', 'radio', 'switch', 'tab']);

type KeyPress = {
  key: string;
  repeat: boolean;
  target: unknown;
  currentTarget: {click(): void};
  preventDefault(): void;
};

const spaceKey = {
  onKeyDownCapture: (event: KeyPress) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault(); // the page would scroll
    if (!event.repeat) event.currentTarget.click();
  },
};
