/*
 * Chooses what lies under the main header: a notice with a retry, a skeleton, the invitation to
 * add a first device, or the device list. The header and the pull-to-refresh control are the same
 * in each case.
 */
import type {LocalDevice} from '@/entities/device';
import {RefreshControl} from '@/shared/ui/atoms';
import {NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {MainHeaderConnector, type MainHeaderConnectorProps} from '@/widgets/main-header';
import {MainNoDevice} from '../main-no-device';
import {MainDeviceList} from './main-device-list';
import {PageSkeleton} from './page-skeleton';

export type MainProps = MainHeaderConnectorProps & {
  /** Those of the chosen room. */
  devices: LocalDevice[];
  /** In all rooms. */
  totalDevices: number;
  /** Given when nobody could tell which devices there are. */
  onRetry?: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  onDevicePress: (device: LocalDevice) => void;
};

export const Main = ({
  devices,
  totalDevices,
  onRetry,
  isRefreshing,
  onRefresh,
  onDevicePress,
  ...header
}: MainProps) => {
  // Read from header and not taken out of it, since the header needs them as well.
  const {rooms, activeRoomId, isLoading, onDeviceConnectionPress} = header;
  const refreshControl = <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />;
  // onRetry is asked first inside, so with both given the notice is shown and not the skeleton.
  if (isLoading || onRetry) {
    return (
      <PageTemplate
        isScrollable
        scrollViewProps={{refreshControl}}
        header={<MainHeaderConnector {...header} />}
      >
        {onRetry ? <NotLoaded px={12} onRetry={onRetry} /> : <PageSkeleton />}
      </PageTemplate>
    );
  }
  // The total decides, not devices: an empty room in a home with two devices gives [] and 2, and
  // the list then shows its own text for an empty room.
  return (
    <PageTemplate header={<MainHeaderConnector {...header} />}>
      {totalDevices === 0 ? (
        <MainNoDevice {...{onDeviceConnectionPress, refreshControl}} />
      ) : (
        <MainDeviceList {...{devices, rooms, activeRoomId, onDevicePress, refreshControl}} />
      )}
    </PageTemplate>
  );
};
