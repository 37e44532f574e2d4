/*
 * Draws a temperature scale that stands still: three labels above a row of bars. `measuresOf`
 * turns the size props into measures and `kettleBars` sorts the bars into kinds; what is left here
 * is to give each kind its height and colour type. It keeps no state, so the row follows the props
 * at each render.
 */
import {StyleSheet, View} from 'react-native';
import {ProgressItemWithoutAnimation, SteadyLetters, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {BarRow, type BarRowProps, measuresOf} from './bar-row';
import {kettleBars} from './kettle-bars';

type Props = BarRowProps & {currentValue?: number; minValue?: number; maxValue?: number};

/** How far a kettle's water is from `minValue` to `maxValue`, in degrees. */
export const ProgressIndicatorKettleWithoutAnimation = ({
  currentValue = 0,
  minValue = 0,
  maxValue = 100,
  ...props
}: Props) => {
  // With the defaults the row is (10 + 4) * 8 = 112 wide and 3 * 4 = 12 high, so the marker, 1.4 *
  // 3 = 4.2 high, stands out and still fits.
  const {count, bar, row} = measuresOf(props);
  const color = useTheme().palette.text.disable;
  return (
    <View>
      <View style={[styles.labels, {minWidth: row.width}]}>
        <SteadyLetters>
          {Object.entries({minValue, currentValue, maxValue}).map(([name, value]) => (
            <Typography key={name} variant="text1" numberOfLines={1} color={color}>
              {value}°C
            </Typography>
          ))}
        </SteadyLetters>
      </View>
      <BarRow size={row}>
        {kettleBars(count, {currentValue, minValue, maxValue}).map((kind, index) => (
          <ProgressItemWithoutAnimation
            // biome-ignore lint/suspicious/noArrayIndexKey: the bars never move
            key={index}
            width={bar.width}
            height={kind === 'marker' ? 1.4 * bar.height : bar.height}
            backgroundColorType={kind === 'filled' ? 2 : 1}
          />
        ))}
      </BarRow>
    </View>
  );
};

const styles = StyleSheet.create({
  // Wider than the bars when the labels need it.
  labels: {flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'flex-start', gap: 4},
});
