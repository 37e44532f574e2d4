import {useEffect} from 'react';
import {cancelAnimation, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {ProgressItem, ProgressItemWithoutAnimation} from '../../atoms';
import {BarRow, type BarRowProps, measuresOf} from './bar-row';

/** A row of bars through which a wave runs to and fro, `duration` milliseconds each way. */
export const ProgressIndicator = ({duration = 5000, ...props}: BarRowProps & {duration?: number}) => {
  const {count, topScale, bar, row} = measuresOf(props);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withRepeat(withTiming(1, {duration}), -1, true);
    return () => cancelAnimation(progress);
  }, [duration, progress]);
  return (
    <BarRow size={row}>
      {numbers(count).map(index => (
        <ProgressItem key={index} {...bar} {...{index, count, topScale, progress}} />
      ))}
    </BarRow>
  );
};

/** Stands in for `ProgressIndicator` while nothing is under way. */
export const ProgressIndicatorWithoutAnimation = (props: BarRowProps) => {
  const {count, bar, row} = measuresOf(props);
  return (
    <BarRow size={row}>
      {numbers(count).map(index => (
        <ProgressItemWithoutAnimation key={index} {...bar} />
      ))}
    </BarRow>
  );
};

const numbers = (count: number) => Array.from({length: count}, (_, index) => index);
