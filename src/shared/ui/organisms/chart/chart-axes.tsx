import {G, Path, Text} from 'react-native-svg';
import {useTheme} from '@/shared/ui/theme';
import type {ChartLayout} from './layout';

const TICK_LENGTH = 12;

/** The slots of the period along the bottom, the values along the right edge, and the grid between them. */
export const ChartAxes = ({plot, columns, rows}: Pick<ChartLayout, 'plot' | 'columns' | 'rows'>) => {
  const {palette, typography} = useTheme();
  const {fontFamily, fontSize} = typography.caption1;
  const grid = [
    ...columns.map(({x}) => `M ${x},${plot.top} V ${plot.bottom + TICK_LENGTH}`),
    ...rows.map(({y}) => `M ${plot.left},${y} H ${plot.right}`),
  ];
  return (
    <G fill="none" stroke={palette.content.onSurface}>
      <Path d={grid.join(' ')} strokeDasharray="2, 2" />
      <Path d={`M ${plot.left},${plot.bottom} H ${plot.right} V ${plot.top}`} />
      <G stroke="none" fill={palette.text.primary} fontFamily={fontFamily} fontSize={fontSize}>
        {columns.map(({x, label}) => (
          <Text key={x} x={x + 3} y={plot.bottom + 12}>
            {label}
          </Text>
        ))}
        {rows.map(({y, label}) => (
          // The lowest label stands on the bottom line: below it the last slot has its own.
          <Text key={y} x={plot.right + 4} y={Math.min(y + 4, plot.bottom - 2)}>
            {label}
          </Text>
        ))}
      </G>
    </G>
  );
};
