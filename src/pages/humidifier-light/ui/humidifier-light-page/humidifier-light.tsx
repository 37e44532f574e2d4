/*
 * Shows a waiting page until loading ends, then the lighting card in a scrollable page. Everything
 * but isLoading is passed to the card untouched.
 */
import {PageBody, PageTemplate} from '@/shared/ui/templates';
import {AwaitedPage} from '@/widgets/device-screen';
import {LightingCard, type LightingCardProps} from '../lighting-card';

export type HumidifierLightProps = LightingCardProps & {isLoading: boolean};

export const HumidifierLight = ({isLoading, ...card}: HumidifierLightProps) =>
  isLoading ? (
    <AwaitedPage />
  ) : (
    <PageTemplate isScrollable backgroundVariant="additional">
      <PageBody>
        <LightingCard {...card} />
      </PageBody>
    </PageTemplate>
  );
