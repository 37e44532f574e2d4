import {View} from 'react-native';
import {type Palette, useTheme} from '../../theme';

type Segment = {
  /** The segment's share of the bar. */
  valuePercent: number;
  color: keyof Palette['icon'];
};

export type LineProgressProps = {values: readonly Segment[]};

/** A bar of coloured shares. */
export const LineProgress = ({values}: LineProgressProps) => {
  const {background, icon} = useTheme().palette;
  return (
    <View
      style={{
        flexDirection: 'row',
        height: 8,
        borderRadius: 4,
        overflow: 'hidden',
        backgroundColor: background.secondary,
      }}
    >
      {values.map(({valuePercent, color}, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two segments may be alike
          key={index}
          style={{width: `${valuePercent}%`, flexShrink: 0, backgroundColor: icon[color]}}
        />
      ))}
    </View>
  );
};
