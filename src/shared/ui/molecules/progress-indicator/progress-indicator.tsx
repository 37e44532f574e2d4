import {ProgressItem, ProgressItemWithoutAnimation} from '../../atoms';
import {BarRow, type BarRowProps, measuresOf} from './bar-row';

/** A row of bars through which a wave runs to and fro, `duration` milliseconds each way. */
export const ProgressIndicator = ({duration = 5000, ...props}: BarRowProps & {duration?: number}) => {
  const {count, topScale, bar, row} = measuresOf(props);
  return (
    <BarRow size={row}>
      {numbers(count).map(index => (
        <ProgressItem key={index} {...bar} {...{index, count, topScale, duration}} />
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
