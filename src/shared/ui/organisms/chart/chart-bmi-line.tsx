import {useId} from 'react';
import {Defs, LinearGradient, Stop} from 'react-native-svg';
import {getChartGradientColors} from './bmi-colours';
import {ChartLine} from './chart-line';
import type {Point} from './curve';

type Props = {points: readonly Point[]; values: readonly number[]};

/** A line whose colour follows the body-mass index. */
export const ChartBMILine = ({points, values}: Props) => {
  // A browser looks an id up in the whole page, where other charts stand too.
  const id = `bmi-gradient-${useId()}`;
  const colours = getChartGradientColors({min: Math.min(...values), max: Math.max(...values)});
  if (colours.length < 2) return <ChartLine points={points} colour={colours[0]} />;
  const heights = points.map(({y}) => y);
  return (
    <>
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={0}
          x2={0}
          y1={Math.max(...heights)}
          y2={Math.min(...heights)}
        >
          {colours.map((colour, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: neighbours may share a colour, and none ever moves
            <Stop key={at} offset={at / (colours.length - 1)} stopColor={colour} />
          ))}
        </LinearGradient>
      </Defs>
      <ChartLine points={points} colour={`url(#${id})`} />
    </>
  );
};
