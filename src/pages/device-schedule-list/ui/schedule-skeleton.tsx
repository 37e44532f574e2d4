/*
 * Draws eight identical grey cards for the first load; the rows never move, so the index will do
 * as key.
 */
import {BaseCard, Box, SkeletonRect} from '@/shared/ui/atoms';

export const ScheduleSkeleton = () => (
  <Box p={12} style={{gap: 8}}>
    {Array.from({length: 8}, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <BaseCard key={row} p={12} style={{gap: 8}}>
        <SkeletonRect width={188} height={16} />
        <SkeletonRect width={168} height={12} />
      </BaseCard>
    ))}
  </Box>
);
