/*
 * Builds the light and the dark theme from one tree of colours, whose leaves are either one string
 * for both themes or a pair. `paint` keeps the keys of the tree, so both palettes have the same
 * shape.
 */
import {colours} from './colours';
import {typography} from './typography';

type Pair = readonly [light: string, dark: string];
type Colour<T> = T extends string | Pair ? string : {readonly [K in keyof T]: Colour<T[K]>};

export type Palette = Colour<typeof colours>;

export type Theme = {
  name: 'light' | 'dark';
  palette: Palette;
  typography: typeof typography;
};

export const lightTheme: Theme = {name: 'light', palette: paint(colours, 0), typography};
export const darkTheme: Theme = {name: 'dark', palette: paint(colours, 1), typography};

function paint<T extends object>(tokens: T, side: 0 | 1): Colour<T> {
  const colour = (token: string | Pair | object) => {
    if (typeof token === 'string') return token;
    // The check for a pair comes before the recursion, since an array is an object too and would
    // be painted into one with the keys 0 and 1. With side 1 a pair gives its dark colour.
    return Array.isArray(token) ? token[side] : paint(token, side);
  };
  return Object.fromEntries(Object.entries(tokens).map(([key, token]) => [key, colour(token)])) as Colour<T>;
}
