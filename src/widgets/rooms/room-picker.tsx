import type {ReactNode} from 'react';
import {SelectList, type SelectListItem} from '@/shared/ui/organisms';
import {LoadingPageTemplate, NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {AddRoomButton} from './add-room-button';

export type RoomPickerProps = {
  rooms: SelectListItem[];
  isRoomsLoading: boolean;
  /** Given when the rooms could not be had. One can be added all the same. */
  onRetry?: () => void;
  activeRoomId: string | null;
  /** Hears of another room than the active one. */
  onPick: (roomId: string) => void;
  /** Without it the list has no button for a new room. */
  onAddRoomPress?: () => void;
  /** Stands above the rooms. */
  children?: ReactNode;
};

/** The page on which a device gets its room. */
export const RoomPicker = ({
  rooms,
  isRoomsLoading,
  onRetry,
  activeRoomId,
  onPick,
  onAddRoomPress,
  children,
}: RoomPickerProps) => {
  if (isRoomsLoading) return <LoadingPageTemplate backgroundColor="additional" />;
  return (
    <PageTemplate backgroundVariant="additional">
      {children}
      <SelectList
        items={rooms}
        activeId={activeRoomId}
        onSetActiveId={onPick}
        ListEmptyComponent={onRetry && <NotLoaded onRetry={onRetry} />}
        ListFooterComponent={onAddRoomPress && <AddRoomButton onPress={onAddRoomPress} />}
      />
    </PageTemplate>
  );
};
