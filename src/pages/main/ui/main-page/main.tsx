import type {LocalDevice} from '@/entities/device';
import {RefreshControl} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';
import {MainHeaderConnector, type MainHeaderConnectorProps} from '@/widgets/main-header';
import {MainNoDevice} from '../main-no-device';
import {MainDeviceList} from './main-device-list';
import {PageSkeleton} from './page-skeleton';

export type MainProps = MainHeaderConnectorProps & {
  /** Those of the chosen room. */
  devices: LocalDevice[];
  /** In all rooms. */
  totalDevices: number;
  isRefreshing: boolean;
  onRefresh: () => void;
  onDevicePress: (device: LocalDevice) => void;
};

export const Main = ({
  devices,
  totalDevices,
  isRefreshing,
  onRefresh,
  onDevicePress,
  ...header
}: MainProps) => {
  const {rooms, isLoading, onDeviceConnectionPress} = header;
  const refreshControl = <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />;
  if (isLoading) {
    return (
      <PageTemplate
        isScrollable
        scrollViewProps={{refreshControl}}
        header={<MainHeaderConnector {...header} />}
      >
        <PageSkeleton />
      </PageTemplate>
    );
  }
  return (
    <PageTemplate header={<MainHeaderConnector {...header} />}>
      {totalDevices === 0 ? (
        <MainNoDevice {...{onDeviceConnectionPress, refreshControl}} />
      ) : (
        <MainDeviceList {...{devices, rooms, onDevicePress, refreshControl}} />
      )}
    </PageTemplate>
  );
};
