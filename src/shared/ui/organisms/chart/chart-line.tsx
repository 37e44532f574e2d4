import {Circle, Path} from 'react-native-svg';
import {curve, type Point} from './curve';

type ChartLineProps = {points: readonly Point[]; colour: string | undefined};

/** A line through all points; a single one is a dot. */
export const ChartLine = ({points, colour}: ChartLineProps) => {
  const [first, second] = points;
  if (!first) return null;
  return second ? (
    <Path d={curve(points)} fill="none" stroke={colour} strokeWidth={3} strokeLinecap="round" />
  ) : (
    <Circle cx={first.x} cy={first.y} r={3} fill="white" stroke={colour} strokeWidth={3} />
  );
};
