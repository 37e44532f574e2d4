export {css, styled, ThemeProvider, useTheme} from './styled';
export {darkTheme, lightTheme, type Palette, type Theme} from './theme';
export type {TypographyVariant} from './typography';
