import type {Theme} from '../../theme';

/** Chosen, within the chosen span, or neither. */
export type ColorState = 'primary' | 'secondary' | 'tertiary';

/** Of a circle in the row of the start colour. Positions count from 0; -1 is a colour that the row lacks. */
export function getMinTempColorState(start: number, end: number, position: number): ColorState {
  if (position === start) return 'primary';
  const isBetween = position >= Math.min(start, end) && position <= Math.max(start, end);
  return isBetween ? 'secondary' : 'tertiary';
}

/** Of a circle in the row of the end colour. */
export const getMaxTempColorState = (end: number, position: number): ColorState =>
  position === end ? 'primary' : 'tertiary';

export const getStateColor = ({palette}: Theme, state: ColorState) =>
  ({
    primary: palette.content.accent,
    secondary: palette.additional.map.one,
    tertiary: palette.layer.secondary,
  })[state];
