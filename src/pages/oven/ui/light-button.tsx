/*
 * Draws a lamp button that acts as a switch. A single variant decides the colour, the checked
 * state and whether it can be pressed.
 */
import {Icon} from '@/shared/ui/atoms';
import {HeaderItem} from '@/shared/ui/molecules';

/**
 * The variants are the keys of colours, so one added there is accepted here too. A disabled lamp
 * is reported as not checked.
 */
export type LightButtonProps = {variant: keyof typeof colours; onPress: () => void};

/** The lamp in the oven, for the header. */
export const LightButton = ({variant, onPress}: LightButtonProps) => (
  <HeaderItem
    role="switch"
    aria-label="Подсветка"
    aria-checked={variant === 'on'}
    isDisabled={variant === 'disabled'}
    onPress={onPress}
  >
    <Icon name="IconLamp" size={24} color={colours[variant]} />
  </HeaderItem>
);

const colours = {on: 'accent', off: 'primary', disabled: 'disable'} as const;
