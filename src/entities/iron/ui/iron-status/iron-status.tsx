/*
 * Draws the iron's status as two layers: an Svg with the circle, its two side arcs and the dots,
 * and over it the picture of the iron in an animated view. The state picks the colours, and the
 * direction picks the picture by way of useTurn, which delays the change until the old picture has
 * faded. Both layers are laid out from the same lengths, given in units of the Svg's viewBox, and
 * so scale together.
 */
import {memo, useId} from 'react';
import Animated from 'react-native-reanimated';
import {Circle, Defs, RadialGradient, Stop, Svg} from 'react-native-svg';
import {Arc, BaseCard, Box} from '@/shared/ui/atoms';
import {IconIronBottom, IconIronLeft, IconIronRight, IconIronTop} from '@/shared/ui/icons';
import {type Theme, useTheme} from '@/shared/ui/theme';
import type {IronDirection, IronPageStatus} from '../../states';
import {IRON_GRID_WIDTH, IronDotsGrid} from './iron-dots-grid';
import {useTurn} from './use-turn';

export type IronStatusProps = {state: IronPageStatus; direction: IronDirection};

/** Whether the iron is on, and where its soleplate points. */
export const IronStatus = memo(({state, direction}: IronStatusProps) => {
  const theme = useTheme();
  const gradient = useId();
  const isAvailable = state !== 'NOT_AVAILABLE';
  // The direction that is shown lags behind the one passed in while the old picture fades out, so
  // the picture must go by shown.
  const {shown, fade} = useTurn(direction, isAvailable);
  // An iron that is not available is drawn pointing up, whatever direction it last had.
  const Picture = pictures[isAvailable ? shown : 'UP'];
  const {card, layer} = theme.palette;
  // The arcs are centred on the angles π and 0, at the left and right of the circle. The dots are
  // hidden by opacity rather than left out.
  return (
    <BaseCard alignItems="center" justifyContent="center" style={{aspectRatio: 1}}>
      <Box width="84%" height="84%">
        <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`}>
          <Defs>
            <RadialGradient id={gradient}>
              <Stop offset="0.9" stopColor={card.primary} />
              <Stop offset="1" stopColor={card.secondary} />
            </RadialGradient>
          </Defs>
          <Circle
            cx={CENTER.x}
            cy={CENTER.y}
            r={CIRCLE_RADIUS}
            fill={isAvailable ? `url(#${gradient})` : layer.secondary}
          />
          {[Math.PI, 0].map(middle => (
            <Arc
              key={middle}
              center={CENTER}
              R={STROKE_RADIUS}
              start={middle - HALF_ARC}
              end={middle + HALF_ARC}
              strokeWidth={STROKE_WIDTH}
              color={getArcColor(theme, state)}
            />
          ))}
          <IronDotsGrid x={CENTER.x - IRON_GRID_WIDTH / 2} y={CENTER.y + 16} opacity={isAvailable ? 1 : 0} />
        </Svg>
        <Animated.View style={[ironPlace, fade]}>
          <Picture width="100%" height="100%" {...ironLooks[state](theme.palette)} />
        </Animated.View>
      </Box>
    </BaseCard>
  );
});
IronStatus.displayName = 'IronStatus';

/**
 * Grey for an iron out of reach is the same layer colour that fills the circle, so its arcs do not
 * stand out.
 */
export const getArcColor = ({palette}: Theme, state: IronPageStatus) =>
  ({
    NOT_AVAILABLE: palette.layer.secondary,
    OFF: palette.content.onSurface,
    ON: palette.content.accent,
  })[state];

const SIZE = 296;
const CENTER = {x: 148, y: 148};
const CIRCLE_RADIUS = 148;
/**
 * A stroke lies half on each side of its radius: 145 + 6 / 2 = 148, so the arcs end flush with the
 * circle. Change the three lengths together.
 */
const STROKE_RADIUS = 145;
const STROKE_WIDTH = 6;
/**
 * 30 degrees to each side of the middle, so each arc spans 60.
 */
const HALF_ARC = Math.PI / 6;
const IRON_SIZE = 160;
/**
 * The top left corner. Across, 68 + 160 / 2 = 148 is the very centre; down, 64 + 80 = 144 lies 4
 * above it.
 */
const IRON_POSITION = {x: 68, y: 64};

/**
 * The picture is an ordinary view outside the viewBox, so its lengths must be shares of the box to
 * scale with the drawing: 160 of 296 is about 54%.
 */
const share = (length: number) => `${(length / SIZE) * 100}%` as const;

const ironPlace = {
  position: 'absolute',
  left: share(IRON_POSITION.x),
  top: share(IRON_POSITION.y),
  width: share(IRON_SIZE),
  height: share(IRON_SIZE),
} as const;

const pictures = {UP: IconIronTop, RIGHT: IconIronRight, DOWN: IconIronBottom, LEFT: IconIronLeft};

type Look = (palette: Theme['palette']) => {color: string; fill: string; fillOpacity?: number};

/**
 * Typed over every status, so a new one needs its look here before it compiles.
 */
const ironLooks: Record<IronPageStatus, Look> = {
  NOT_AVAILABLE: ({content}) => ({color: content.onSurface, fill: content.onColor}),
  OFF: ({icon, content}) => ({color: icon.disable, fill: content.onColor}),
  ON: ({content, status}) => ({color: content.accent, fill: status.error, fillOpacity: 0.32}),
};
