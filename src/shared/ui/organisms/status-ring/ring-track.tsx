/*
 * Draws the full circle on which the filling and the turning arc lie. Children land inside the
 * `Svg`, after the circle, so they must be SVG elements and are painted on top of it.
 */
import type {ReactNode} from 'react';
import {Circle, Svg} from 'react-native-svg';
import {useTheme} from '../../theme';
import {ring, STROKE_COOKING_STATUS} from './ring';

/** The whole grey ring; the children are drawn over it. */
export const RingTrack = ({children}: {children?: ReactNode}) => {
  const {size, center, radius} = ring;
  return (
    <Svg width={size} height={size}>
      <Circle
        cx={center.x}
        cy={center.y}
        r={radius}
        fill="none"
        stroke={useTheme().palette.content.surface}
        strokeWidth={STROKE_COOKING_STATUS}
      />
      {children}
    </Svg>
  );
};
