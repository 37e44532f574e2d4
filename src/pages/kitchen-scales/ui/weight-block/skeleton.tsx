/*
 * Draws a row of three grey cards and a row of two, the same layout that WeightBlock has when
 * products exist.
 */
import {Box, SkeletonRect} from '@/shared/ui/atoms';

export const Skeleton = () => (
  <>
    {[3, 2].map(count => (
      <Box key={count} flexDirection="row" style={{gap: 4}}>
        {['first', 'second', 'third'].slice(0, count).map(card => (
          <SkeletonRect key={card} height={40} borderRadius={8} style={{flex: 1}} />
        ))}
      </Box>
    ))}
  </>
);
