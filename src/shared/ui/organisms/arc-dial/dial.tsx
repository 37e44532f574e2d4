/*
 * Draws a round dial with a measured value, a set value and, where the look has marks, a cursor to
 * drag. `angle` is the shared value that links the parts: it goes to the drag, the cursor and the
 * red marks alike. The parent owns it, as it does `reached` and `isHeld`, and hears of a drag
 * through the two callbacks.
 */
import {View, type ViewProps} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import type {SharedValue} from 'react-native-reanimated';
import {Arc} from '../../atoms';
import {useTheme} from '../../theme';
import {Gauge} from '../gauge';
import {Cursor} from './cursor';
import type {DialLook} from './look';
import {MarkLines} from './mark-lines';
import {limitOf, type Range} from './range';
import type {DialProps} from './use-dial';
import {useDrag} from './use-drag';

type Props = ViewProps &
  Pick<DialProps, 'value' | 'disabled' | 'isLocked'> & {
    /**
     * Sizes for every part, which must agree, so they come from one object.
     */
    look: DialLook;
    range: Range;
    /** Of the set value. */
    angle: SharedValue<number>;
    /** Of the measured value. */
    reached: SharedValue<number>;
    isHeld: SharedValue<boolean>;
    onRelease: () => void;
    onBreak: () => void;
  };

/** The round scale of a set and a measured value; the set one can be dragged. */
export const Dial = ({
  look,
  range,
  angle,
  reached,
  value,
  disabled,
  isLocked,
  isHeld,
  onRelease,
  onBreak,
  ...view
}: Props) => {
  const {icon} = useTheme().palette;
  // `isLocked` is what switches the drag off here, and it reaches the cursor too.
  const gesture = useDrag({look, range, angle, isEnabled: !isLocked, isHeld, onRelease, onBreak});
  const {size, center, radius, marks, dotSize} = look;
  // Greys the stretch that cannot be set. With a scale to 100 and a limit of 90, it shows at a
  // value of 80, but not at 95, where it would cover values in use.
  const hasLimiter = !disabled && value <= range.maxSetValue && range.maxSetValue < range.maxValue;
  return (
    <GestureDetector gesture={gesture} touchAction="auto">
      <View {...view} style={{width: size, height: size, borderRadius: size / 2, overflow: 'hidden'}}>
        <Gauge
          frame={look}
          strokeWidth={STROKE}
          reached={reached}
          dot={{size: dotSize}}
          isBlank={disabled}
          cursor={marks && !disabled && <Cursor look={look} angle={angle} isLocked={isLocked} />}
        >
          {hasLimiter && (
            <Arc
              center={center}
              R={radius}
              start={Math.PI / 2}
              end={-limitOf(range)}
              strokeWidth={STROKE}
              color={icon.disable}
            />
          )}
          {marks && <MarkLines marks={marks} angle={disabled ? undefined : angle} />}
        </Gauge>
      </View>
    </GestureDetector>
  );
};

/**
 * Shared by the gauge and the limiter, so that the grey arc is as wide as the scale.
 */
const STROKE = 6;
