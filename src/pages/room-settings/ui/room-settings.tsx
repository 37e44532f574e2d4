import {RefreshControl} from '@/shared/ui/atoms';
import {RoomList, type SelectListItem} from '@/shared/ui/organisms';
import {LoadingPageTemplate, PageTemplate} from '@/shared/ui/templates';
import {AddRoomButton} from '@/widgets/rooms';

export type RoomSettingsProps = {
  rooms: SelectListItem[];
  isRoomsLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  onAddRoomPress: () => void;
  onRoomPress: (id: string) => void;
};

export const RoomSettings = ({
  rooms,
  isRoomsLoading,
  isRefreshing,
  onRefresh,
  onAddRoomPress,
  onRoomPress,
}: RoomSettingsProps) => {
  if (isRoomsLoading) return <LoadingPageTemplate />;
  return (
    <PageTemplate backgroundVariant="additional">
      <RoomList
        items={rooms}
        rowOf={({id}) => ({withChevron: true, onPress: () => onRoomPress(id)})}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        ListFooterComponent={<AddRoomButton onPress={onAddRoomPress} />}
      />
    </PageTemplate>
  );
};
