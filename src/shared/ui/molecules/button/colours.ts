/*
 * Chooses a button's background and label colours from the theme's palette. Each colour name has a
 * scheme, a function of the palette, so the result follows the theme passed in at the time of the
 * call. The two exported functions take `disabled` separately, and the button does pass them
 * different values while it is busy.
 */
import type {Palette} from '../../theme';

export type ButtonVariant = 'outlined' | 'text';
export type ButtonColour = 'primary' | 'secondary' | 'additional' | 'tertiary';

type Look = {variant: ButtonVariant; color: ButtonColour; disabled: boolean};

export const backgroundColour = (palette: Palette, {variant, color, disabled}: Look) =>
  variant === 'text'
    ? 'transparent'
    : schemes[color](palette)[disabled ? 'disabledBackground' : 'background'];

/**
 * Without a background, a disabled label has the same colour in every scheme; an enabled one takes
 * the scheme's `bareLabel`, since `label` is meant to lie on the filled background.
 */
export function labelColour(palette: Palette, {variant, color, disabled}: Look) {
  const scheme = schemes[color](palette);
  if (variant === 'text') return disabled ? palette.button.disablePrimary : scheme.bareLabel;
  return disabled ? scheme.disabledLabel : scheme.label;
}

type Scheme = Record<'background' | 'disabledBackground' | 'label' | 'disabledLabel' | 'bareLabel', string>;

/**
 * The Record type makes the compiler ask for a scheme for each new ButtonColour.
 */
const schemes: Record<ButtonColour, (palette: Palette) => Scheme> = {
  primary: ({button, text}) => ({
    background: button.primary,
    disabledBackground: button.disablePrimary,
    label: text.white,
    disabledLabel: text.onColor,
    bareLabel: button.primary,
  }),
  secondary: ({button, text}) => ({
    background: button.secondary,
    disabledBackground: button.disableSecondary,
    label: text.primary,
    disabledLabel: text.tertiary,
    bareLabel: text.secondary,
  }),
  // The label is the same in both states, so only the background shows that the button is
  // disabled.
  additional: ({button, content, text}) => ({
    background: content.additional,
    disabledBackground: button.disablePrimary,
    label: text.onColor,
    disabledLabel: text.onColor,
    bareLabel: text.primary,
  }),
  // Here it is the reverse: the background stays and only the label changes.
  tertiary: ({button, text}) => ({
    background: button.tertiary,
    disabledBackground: button.tertiary,
    label: text.secondary,
    disabledLabel: text.disable,
    bareLabel: text.secondary,
  }),
};
