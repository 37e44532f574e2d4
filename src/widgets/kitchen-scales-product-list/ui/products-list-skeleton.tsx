import {BaseCard, Box, SkeletonRect} from '@/shared/ui/atoms';

/** Product cards in grey. */
export const ProductsListSkeleton = () => (
  <Box p={12} style={{gap: 8}}>
    {['1', '2', '3', '4', '5', '6'].map(card => (
      <BaseCard key={card} p={12} style={{gap: 8}}>
        <SkeletonRect width={188} height={16} borderRadius={8} />
        <Box flexDirection="row" style={{gap: 4}}>
          <SkeletonRect width={102} height={40} borderRadius={8} />
          {['proteins', 'fats', 'carbohydrates'].map(block => (
            <SkeletonRect key={block} height={40} borderRadius={8} style={{flex: 1}} />
          ))}
        </Box>
      </BaseCard>
    ))}
  </Box>
);
