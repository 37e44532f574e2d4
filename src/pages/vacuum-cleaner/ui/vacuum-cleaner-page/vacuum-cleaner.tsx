/*
 * Puts the map's place, the figures and the buttons on one scrolling page, or a skeleton while
 * loading.
 */
import {ApplianceSkeleton, PageTemplate} from '@/shared/ui/templates';
import {VacuumCleanerButtons, type VacuumCleanerButtonsProps} from '../vacuum-cleaner-buttons';
import {
  VacuumCleanerCleanningInfo,
  type VacuumCleanerCleanningInfoProps,
} from '../vacuum-cleaner-cleanning-info';
import {VacuumCleanerMap} from '../vacuum-cleaner-map';

/**
 * The sum of what the parts need: both get all props but isLoading and use their own.
 */
export type VacuumCleanerProps = VacuumCleanerButtonsProps &
  VacuumCleanerCleanningInfoProps & {isLoading: boolean};

export const VacuumCleaner = ({isLoading, ...props}: VacuumCleanerProps) =>
  isLoading ? (
    <ApplianceSkeleton />
  ) : (
    <PageTemplate isScrollable backgroundVariant="additional">
      <VacuumCleanerMap />
      <VacuumCleanerCleanningInfo {...props} />
      <VacuumCleanerButtons {...props} />
    </PageTemplate>
  );
