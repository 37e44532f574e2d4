/*
 * Shows the state of the filter against its lifetime in hours, once the cleaner's values have been
 * read.
 */
import {useAirCleaner} from '@/entities/air-cleaner';
import {AirCleanerResetFilter} from '@/pages/air-cleaner-reset-filter';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {AwaitedPage, type TuyaScreenProps, tuyaScreen} from '@/widgets/device-screen';

/** How many hours a new filter lasts. */
const resourceFilter = 2200;

const AirCleanerResetFilterConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'airCleanerResetFilterTimer'});
  const {isRead, statusFilter, statusFilterReset} = useAirCleaner({tuyaDeviceId});
  if (!isRead) return <AwaitedPage />;
  // A reported reset outweighs the reported filter value: with statusFilter at 12 and
  // statusFilterReset true, the page gets 100.
  return (
    <AirCleanerResetFilter resourceFilter={resourceFilter} filter={statusFilterReset ? 100 : statusFilter} />
  );
};

export const AirCleanerResetFilterScreen = tuyaScreen(AirCleanerResetFilterConnector);
