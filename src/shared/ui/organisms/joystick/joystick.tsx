/*
 * Draws a ring of four sectors with an arrow on each and a caption in the middle. One table,
 * `sectors`, feeds both layers: the vector arcs below and the touchable arrows above them. A press
 * on either calls `onChangeDirection` with the same name, and the sector lights up only when the
 * parent passes that name back as `direction`.
 */
import {memo} from 'react';
import {Svg} from 'react-native-svg';
import {
  Arc,
  BaseCard,
  Box,
  type BoxProps,
  Icon,
  type IconProps,
  SteadyLetters,
  TouchableOpacity,
  Typography,
} from '../../atoms';
import {useTheme} from '../../theme';
import {frameOf} from '../gauge';

export type Direction = 'UP' | 'LEFT' | 'DOWN' | 'RIGHT';

export type JoystickProps = {
  /**
   * Takes the press from arcs and arrows alike and greys the arrows; the arcs keep their colours.
   */
  disabled?: boolean;
  /** The one in progress. */
  direction?: Direction;
  /**
   * Called for the direction in progress too, so the parent decides what a second press means. A
   * function that keeps its identity lets `memo` skip renders.
   */
  onChangeDirection: (direction: Direction) => void;
};

/** A ring of four sectors, each a button for one direction. */
export const Joystick = memo(({disabled, direction, onChangeDirection}: JoystickProps) => {
  const {button, text} = useTheme().palette;
  return (
    <BaseCard color="secondary" height={324} alignItems="center" justifyContent="center">
      <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
        <Box position="absolute">
          <Svg width={SIZE} height={SIZE}>
            {sectors.map(({name, middle}) => (
              <Arc
                key={name}
                center={frame.center}
                R={frame.radius}
                start={middle - HALF_SECTOR}
                end={middle + HALF_SECTOR}
                strokeWidth={STROKE}
                strokeLinecap="butt"
                color={name === direction ? button.primary : button.tertiary}
                onPress={disabled ? undefined : () => onChangeDirection(name)}
              />
            ))}
          </Svg>
        </Box>
        {sectors.map(({name, label, icon, place}) => (
          <Box key={name} position="absolute" {...place}>
            <TouchableOpacity
              aria-label={label}
              aria-selected={name === direction}
              disabled={disabled}
              onPress={() => onChangeDirection(name)}
            >
              <Icon name={icon} color={disabled ? 'disable' : name === direction ? 'onColor' : 'accent'} />
            </TouchableOpacity>
          </Box>
        ))}
        <SteadyLetters>
          <Typography variant="text2" color={text.secondary} textAlign="center" selectable={false}>
            {'Ручное\nуправление'}
          </Typography>
        </SteadyLetters>
      </Box>
    </BaseCard>
  );
});
// The function inside `memo` is anonymous, so the name for developer tools is set by hand.
Joystick.displayName = 'Joystick';

const SIZE = 256;
/**
 * The arcs have butt ends because round ones would reach 24 units, half this width, past each end
 * and cover the gaps.
 */
const STROKE = 48;
/**
 * The radius is (256 − 48) / 2 = 104, so the ring spans from 80 to 128 units and touches the sides
 * of the square.
 */
const frame = frameOf(SIZE, STROKE);

/** Nearly an eighth of a turn: a thin gap stays between neighbours. */
const HALF_SECTOR = 0.248 * Math.PI;

type Sector = {
  name: Direction;
  label: string;
  icon: IconProps['name'];
  /** The angle in the middle, counter-clockwise from 3 o'clock. */
  middle: number;
  /** Of the arrow. */
  place: Pick<BoxProps, 'top' | 'left' | 'bottom' | 'right'>;
};

/**
 * UP, for example, runs from 0.252π to 0.748π and LEFT begins at 0.752π: the gap of 0.004π is
 * about 1.3 units wide at radius 104.
 */
const sectors: Sector[] = [
  {name: 'UP', label: 'Вверх', icon: 'IconArrowUpOff', middle: Math.PI / 2, place: {top: 12}},
  {name: 'LEFT', label: 'Влево', icon: 'IconArrowLeftOff', middle: Math.PI, place: {left: 12}},
  {name: 'DOWN', label: 'Вниз', icon: 'IconArrowDownOff', middle: 1.5 * Math.PI, place: {bottom: 12}},
  {name: 'RIGHT', label: 'Вправо', icon: 'IconArrowRightOff', middle: 0, place: {right: 12}},
];
