import {RoomSuccess, type RoomSuccessProps} from '@/widgets/rooms';

export const RoomCreateSuccess = ({onDone}: RoomSuccessProps) => (
  <RoomSuccess title="Комната создана" onDone={onDone} />
);
