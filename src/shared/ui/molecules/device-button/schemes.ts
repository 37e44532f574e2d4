/*
 * Maps a palette to the five colours of a device button. `DeviceButton` picks a scheme by its
 * variant, or `disabledScheme` whatever the variant, and calls it with the current theme's
 * palette, so the colours follow the theme.
 */
import type {Palette} from '../../theme';

type Scheme = (palette: Palette) => {
  background: string;
  iconBackground: string;
  /**
   * A key and not a colour: the button hands it to `Icon` by name and looks it up in
   * `palette.icon` for the spinner.
   */
  icon: 'accent' | 'disable';
  title: string;
  description: string;
};

/**
 * Stands apart because `quaternary` reuses it and changes only the icon.
 */
const tertiary: Scheme = ({button, layer, text}) => ({
  background: button.tertiary,
  iconBackground: layer.secondary,
  icon: 'accent',
  title: text.primary,
  description: text.secondary,
});

/**
 * `satisfies` checks the entries but keeps their names, from which the `variant` prop takes its
 * type. A new entry is a new variant at once.
 */
export const schemes = {
  primary: ({button, text}) => ({
    background: button.primary,
    iconBackground: button.tertiary,
    icon: 'accent',
    title: text.white,
    description: text.white,
  }),
  secondary: ({button, text}) => ({
    background: button.secondary,
    iconBackground: button.tertiary,
    icon: 'accent',
    title: text.primary,
    description: text.secondary,
  }),
  tertiary,
  quaternary: palette => ({...tertiary(palette), icon: 'disable'}),
  additional: ({button, content, text}) => ({
    background: content.additional,
    iconBackground: button.tertiary,
    icon: 'accent',
    title: text.onColor,
    description: text.disable,
  }),
} satisfies Record<string, Scheme>;

export const disabledScheme: Scheme = ({button, text}) => ({
  background: button.disableSecondary,
  iconBackground: button.tertiary,
  icon: 'disable',
  title: text.tertiary,
  description: text.tertiary,
});
