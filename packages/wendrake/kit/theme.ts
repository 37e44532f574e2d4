/** The tool looks the same in the app's light and dark appearance. */
export const theme = {
  colors: {
    foreground: {
      default: '#1c1c1e',
      primary: '#191c52',
      inactive: '#979cb2',
      info: '#1a63c4',
      success: '#1c7d43',
      warn: '#a35c00',
      danger: '#c62f2b',
    },
    background: {
      default: '#ffffff',
      info: '#e4eefb',
      danger: '#fce8e7',
    },
  },
};

type Foreground = typeof theme.colors.foreground;

/** One of the theme's, or one of its own. */
export type Colour = keyof Foreground | `#${string}`;

export const paint = (colour: Colour) => theme.colors.foreground[colour as keyof Foreground] ?? colour;
