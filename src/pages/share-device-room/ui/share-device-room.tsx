/*
 * Lets the user pick a room and keeps the choice until it is submitted. The caller draws the
 * submit button through renderSubmit, from the handler and disabled flag it receives.
 */
import {type ReactNode, useState} from 'react';
import {RoomPicker, type RoomPickerProps} from '@/widgets/rooms';

export type ShareDeviceRoomProps = Pick<RoomPickerProps, 'rooms' | 'isRoomsLoading' | 'onRetry'> & {
  onSelectRoom: (roomId: string) => void;
  onAddRoomPress: () => void;
  renderSubmit: (submit: {handleSubmit: () => void; isSubmitDisabled: boolean}) => ReactNode;
};

export const ShareDeviceRoom = ({
  isRoomsLoading,
  onSelectRoom,
  renderSubmit,
  ...picker
}: ShareDeviceRoomProps) => {
  const [chosen, setChosen] = useState<string | null>(null);
  const handleSubmit = () => {
    // Guards against a caller that ignores isSubmitDisabled: without a choice nothing is reported.
    if (chosen !== null) onSelectRoom(chosen);
  };
  return (
    <>
      <RoomPicker {...picker} isRoomsLoading={isRoomsLoading} activeRoomId={chosen} onPick={setChosen} />
      {!isRoomsLoading && renderSubmit({handleSubmit, isSubmitDisabled: chosen === null})}
    </>
  );
};
