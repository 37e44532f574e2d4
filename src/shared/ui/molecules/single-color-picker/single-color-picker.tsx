import {useCallback} from 'react';
import {ColorRow, getMaxTempColorState} from '../color-picker';

export type SingleColorPickerProps = {
  caption1: string;
  colors: readonly string[];
  /** The colours stand for the modes from 3 upward; any other mode marks the first colour. */
  workMode?: number | string;
  onChangeLighting?: (workMode: number) => void;
};

/** Picks one colour that stands for a numbered mode of a lamp. */
export const SingleColorPicker = ({caption1, colors, workMode, onChangeLighting}: SingleColorPickerProps) => {
  const chosen = Math.max(Number(workMode) - FIRST_MODE, 0) || 0;
  const choose = useCallback(
    (color: string) => onChangeLighting?.(colors.indexOf(color) + FIRST_MODE),
    [colors, onChangeLighting],
  );
  return (
    <ColorRow
      caption={caption1}
      colors={colors}
      stateOf={position => getMaxTempColorState(chosen, position)}
      onPress={choose}
    />
  );
};

const FIRST_MODE = 3;
