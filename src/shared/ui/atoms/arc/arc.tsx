import {memo} from 'react';
import {Platform} from 'react-native';
import {Path, type PathProps} from 'react-native-svg';
import {absoluteDuration, arc, PI} from '@/shared/lib/angles';

export type ArcProps = {
  center: {x: number; y: number};
  R: number;
  /** Radians from 3 o'clock; the stroke runs counter-clockwise from `start` to `end`. */
  start: number;
  end: number;
  strokeWidth: number;
  strokeLinecap?: PathProps['strokeLinecap'];
  color: string;
  onPress?: () => void;
};

// With `onPress`, React would complain in a browser about what the drawing is handed. Only null keeps it off `onClick`.
export const Arc = memo(({color, strokeLinecap = 'round', strokeWidth, onPress, ...stroke}: ArcProps) => (
  <Path
    d={arcPath(stroke)}
    fill="none"
    stroke={color}
    strokeWidth={strokeWidth}
    strokeLinecap={strokeLinecap}
    {...Platform.select<object>({web: {onClick: onPress, onPress: null}, default: {onPress}})}
  />
));
Arc.displayName = 'Arc';

export function arcPath({center, R, start, end}: Pick<ArcProps, 'center' | 'R' | 'start' | 'end'>) {
  'worklet'; // moving arcs build their path on every frame
  const point = (angle: number) => [center.x + R * Math.cos(angle), center.y - R * Math.sin(angle)] as const;
  const isLarge = absoluteDuration(start, end) > PI;
  return `M ${point(start).join(' ')} ${arc(...point(end), R, isLarge)}`;
}
