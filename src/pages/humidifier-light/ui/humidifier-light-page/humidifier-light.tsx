import {Box} from '@/shared/ui/atoms';
import {ApplianceSkeleton, PageTemplate} from '@/shared/ui/templates';
import {LightingCard, type LightingCardProps} from '../lighting-card';

export type HumidifierLightProps = LightingCardProps & {isLoading: boolean};

export const HumidifierLight = ({isLoading, ...card}: HumidifierLightProps) =>
  isLoading ? (
    <ApplianceSkeleton />
  ) : (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box p={12}>
        <LightingCard {...card} />
      </Box>
    </PageTemplate>
  );
