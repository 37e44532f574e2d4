/*
 * Narrows the shared room picker to choosing a room for a device, renaming its onPick to
 * onSelectRoom.
 */
import {RoomPicker, type RoomPickerProps} from '@/widgets/rooms';

export type DeviceRoomUpdateProps = Pick<
  RoomPickerProps,
  'rooms' | 'activeRoomId' | 'isRoomsLoading' | 'onRetry'
> & {
  onSelectRoom: (roomId: string) => void;
};

export const DeviceRoomUpdate = ({onSelectRoom, ...rooms}: DeviceRoomUpdateProps) => (
  <RoomPicker {...rooms} onPick={onSelectRoom} />
);
