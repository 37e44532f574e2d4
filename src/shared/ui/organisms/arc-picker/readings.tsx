/*
 * Puts the set value, its caption and the measured value in the middle of a dial, or a lone zero
 * when it is disabled. The set number follows the moving angle without a render, while the other
 * lines change by rendering. Touches go through to what lies beneath.
 */
import type {SharedValue} from 'react-native-reanimated';
import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import type {DialProps, Range} from '../arc-dial';
import {LiveValue} from './live-value';

export type ReadingLines = {
  /** The caption above the value. */
  statusText?: string;
  /** Leaves out the line with the measured value. */
  hideCurrentValue?: boolean;
};

type Props = ReadingLines &
  Pick<DialProps, 'currentValue' | 'disabled'> & {
    /**
     * Passed on as the shared value itself: its number, read here, would be stuck at the last
     * render.
     */
    angle: SharedValue<number>;
    range: Range;
    unit: string;
  };

/** The set and the measured value in the middle of a dial. */
export const Readings = ({disabled, ...props}: Props) => (
  <Box position="absolute" width={160} height={72} justifyContent="center" style={{pointerEvents: 'none'}}>
    {disabled ? <NoReading unit={props.unit} /> : <Values {...props} />}
  </Box>
);

/**
 * Zero whatever the range, as in the value text the picker gives a screen reader when disabled.
 */
const NoReading = ({unit}: Pick<Props, 'unit'>) => (
  <Typography variant="h0" textAlign="center" color={useTheme().palette.text.disable}>
    0{unit}
  </Typography>
);

const Values = ({currentValue, statusText, hideCurrentValue, angle, range, unit}: Props) => (
  <>
    <Typography variant="caption1" textAlign="center">
      {statusText}
    </Typography>
    <Box flexDirection="row" alignItems="flex-end" pr="25%">
      <LiveValue angle={angle} range={range} />
      <Typography variant="h0">{unit}</Typography>
    </Box>
    {!hideCurrentValue && (
      <Typography variant="caption1" textAlign="center">
        Сейчас {currentValue}
        {unit}
      </Typography>
    )}
  </>
);
