/*
 * Holds the place of the bar and the three cards while the shares are loading.
 */
import {Box, SkeletonRect} from '@/shared/ui/atoms';

export const Skeleton = () => (
  <>
    <SkeletonRect height={16} borderRadius={12} />
    <Box flexDirection="row" style={{gap: 4}}>
      {['proteins', 'fats', 'carbohydrates'].map(card => (
        <SkeletonRect key={card} height={52} borderRadius={12} style={{flex: 1}} />
      ))}
    </Box>
  </>
);
