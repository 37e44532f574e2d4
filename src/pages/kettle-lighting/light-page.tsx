/*
 * Lays out the light settings shared by the boiling and night light pages. A retry screen comes
 * first, then the skeleton, then the settings themselves. Brightness is handled here, and the
 * remaining card props go on to the lighting card, which stays visible even when the light is off
 * so that it can be switched on.
 */
import type {ReactNode} from 'react';
import {PageBody, PageTemplate} from '@/shared/ui/templates';
import {NotRead} from '@/widgets/device-screen';
import {LightingCard, type LightingCardProps} from './lighting-card';
import {LightingSkeleton} from './lighting-skeleton';
import {SliderCard} from './slider-card';

/**
 * The captions are left out because each page sets its own.
 */
export type LightPageProps = Omit<LightingCardProps, 'caption1' | 'caption2'> & {
  /**
   * Has no effect while onRetry is given, since that is checked first.
   */
  isLoading: boolean;
  /** Given when the kettle has not told of its light. */
  onRetry?: () => void;
  /** Percent. */
  brightness: number;
  onBrightnessChange: (brightness: number) => void;
};

type Props = LightPageProps &
  Pick<LightingCardProps, 'caption1' | 'caption2'> & {
    /** Further settings of a light that is on. */
    children?: ReactNode;
  };

/** The settings of a light. */
export const LightPage = ({isLoading, onRetry, brightness, onBrightnessChange, children, ...card}: Props) =>
  onRetry ? (
    <NotRead onRetry={onRetry} />
  ) : isLoading ? (
    <LightingSkeleton />
  ) : (
    <PageTemplate isScrollable backgroundVariant="additional">
      <PageBody style={{gap: 8}}>
        <LightingCard {...card} />
        {card.isLightingOn && !card.isLightingUnavailable && (
          <>
            <SliderCard
              title="Яркость подсветки"
              value={brightness}
              minValue={10}
              maxValue={100}
              step={1}
              captions={['10%', '100%']}
              onChange={onBrightnessChange}
            />
            {children}
          </>
        )}
      </PageBody>
    </PageTemplate>
  );
