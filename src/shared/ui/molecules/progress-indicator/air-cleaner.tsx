/*
 * Shows the air's quality as a word above a row of three bars. The value picks the word and the
 * bars together from one table, so they can't disagree, while the remaining props only set the
 * measures of the bars and their row.
 */
import {View} from 'react-native';
import {ProgressItemAirCleanerWithoutAnimation, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {BarRow, type BarRowProps, measuresOf} from './bar-row';

/** The air's quality: 1 bad, 2 fair, 3 excellent. */
export const ProgressIndicatorAirCleanerWithoutAnimation = ({
  currentValue = 3,
  ...props
}: BarRowProps & {currentValue?: number}) => {
  const {bar, row} = measuresOf(props);
  const color = useTheme().palette.text.disable;
  // 3 has no entry in `steps` and gets `excellent` through the fallback, as does a value outside
  // the scale.
  const {word, bars} = steps[currentValue] ?? excellent;
  return (
    <View>
      <Typography variant="text2" color={color}>
        Качество воздуха
      </Typography>
      <Typography variant="subtitle" numberOfLines={1} color={color}>
        {word}
      </Typography>
      <BarRow size={row}>
        {bars.map((type, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never move
          <ProgressItemAirCleanerWithoutAnimation key={index} {...bar} backgroundColorType={type} />
        ))}
      </BarRow>
    </View>
  );
};

const excellent = {word: 'Отличное', bars: [3, 3, 3]};

/**
 * The first bars, as many as the value, carry it as their type, and the rest carry 0: 2 gives 2,
 * 2, 0.
 */
const steps: Record<number, typeof excellent> = {
  1: {word: 'Плохое', bars: [1, 0, 0]},
  2: {word: 'Среднее', bars: [2, 2, 0]},
};
