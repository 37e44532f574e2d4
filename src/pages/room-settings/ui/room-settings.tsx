/*
 * Lists the rooms as rows that open by id, with pull to refresh and a button to add a room below
 * them. The page keeps no state: flags and rooms come in as props, and presses go out through
 * callbacks.
 */
import {RefreshControl} from '@/shared/ui/atoms';
import {RoomList, type SelectListItem} from '@/shared/ui/organisms';
import {LoadingPageTemplate, NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {AddRoomButton} from '@/widgets/rooms';

export type RoomSettingsProps = {
  rooms: SelectListItem[];
  isRoomsLoading: boolean;
  /** Given when the rooms could not be had. */
  onRetry?: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  onAddRoomPress: () => void;
  onRoomPress: (id: string) => void;
};

/**
 * With no rooms and no onRetry the empty slot stays undefined, so only a failed load offers a
 * retry; the add button is in the footer either way.
 */
export const RoomSettings = ({
  rooms,
  isRoomsLoading,
  onRetry,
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
        ListEmptyComponent={onRetry && <NotLoaded onRetry={onRetry} />}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        ListFooterComponent={<AddRoomButton onPress={onAddRoomPress} />}
      />
    </PageTemplate>
  );
};
