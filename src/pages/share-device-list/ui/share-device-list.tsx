/*
 * Lists devices by name so that one can be picked for sharing. A press passes on both id and name,
 * so the caller need not look the name up again. When the list is empty, onRetry decides between a
 * retry block and an invitation to add a device.
 */
import type {LocalDevice} from '@/entities/device';
import {Button} from '@/shared/ui/molecules';
import {BlockList} from '@/shared/ui/organisms';
import {LoadingPageTemplate, NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {EmptyList} from '@/widgets/empty-list';

type ShareDeviceListProps = {
  devices: Pick<LocalDevice, 'id' | 'name'>[];
  /** Nobody knows yet whether there are any. */
  isLoading: boolean;
  /** Given when nobody could tell whether there are any. */
  onRetry?: () => void;
  onDevicePress: (id: string, name: string) => void;
  onDeviceAddPress: () => void;
};

export const ShareDeviceList = ({
  devices,
  isLoading,
  onRetry,
  onDevicePress,
  onDeviceAddPress,
}: ShareDeviceListProps) => {
  // Tested before the list is built, since an empty array during loading would otherwise claim
  // that there are no devices.
  if (isLoading) return <LoadingPageTemplate backgroundColor="additional" />;
  return (
    <PageTemplate backgroundVariant="additional">
      <BlockList
        data={devices}
        keyExtractor={({id}) => id}
        rowOf={({id, name}) => ({title: name, withChevron: true, onPress: () => onDevicePress(id, name)})}
        ListEmptyComponent={
          onRetry ? <NotLoaded onRetry={onRetry} /> : <ListEmpty onDeviceAddPress={onDeviceAddPress} />
        }
      />
    </PageTemplate>
  );
};

/**
 * Shown only when the list is empty and no onRetry is given, that is, when the emptiness is not
 * put down to a failure.
 */
const ListEmpty = ({onDeviceAddPress}: Pick<ShareDeviceListProps, 'onDeviceAddPress'>) => (
  <EmptyList icon="IconDeviceEmpty" lines={['Список пуст', 'Добавьте устройство по кнопке ниже']}>
    <Button size="large" style={{alignSelf: 'stretch'}} onPress={onDeviceAddPress}>
      Добавить устройство
    </Button>
  </EmptyList>
);
