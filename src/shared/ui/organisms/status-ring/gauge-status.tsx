import {type ReactNode, useEffect} from 'react';
import {useSharedValue, withTiming} from 'react-native-reanimated';
import {Box, SteadyLetters} from '../../atoms';
import {useTheme} from '../../theme';
import {Gauge, USED_SECTOR} from '../gauge';
import {RingWithTexts, ring, STROKE_COOKING_STATUS} from './ring';

type Props = {
  /** How much of the gauge is red, from 0 to 1. */
  share: number;
  /** The texts in the middle. */
  children: ReactNode;
  /** Stands in the gap at the bottom. */
  badge?: ReactNode;
};

/** A ring open at the bottom, whose red part moves to each new share. */
export const GaugeStatus = ({share, children, badge}: Props) => {
  const {layer} = useTheme().palette;
  const reached = useSharedValue(0);
  useEffect(() => {
    reached.value = withTiming(share * USED_SECTOR, {duration: 300});
  }, [share, reached]);
  const gauge = (
    <Gauge
      frame={ring}
      strokeWidth={STROKE_COOKING_STATUS}
      reached={reached}
      dot={{size: 24, color: layer.secondary}}
    />
  );
  return (
    <Box alignItems="center">
      <RingWithTexts drawing={gauge}>{children}</RingWithTexts>
      <Box position="absolute" bottom={-2}>
        <SteadyLetters>{badge}</SteadyLetters>
      </Box>
    </Box>
  );
};
