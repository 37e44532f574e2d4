import {RoomSuccess, type RoomSuccessProps} from '@/widgets/rooms';

export const RoomUpdateSuccess = ({onDone}: RoomSuccessProps) => (
  <RoomSuccess title="Комната переименована" onDone={onDone} />
);
