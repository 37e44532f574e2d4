import {type ReactNode, useState} from 'react';
import {SubmitButton} from '@/shared/ui/organisms';
import {RoomPicker, type RoomPickerProps} from './room-picker';

export type RoomChoiceProps = Pick<RoomPickerProps, 'rooms' | 'isRoomsLoading' | 'onRetry' | 'children'> & {
  onSelectRoom: (id: string) => void;
  isLoading?: boolean;
  /** The room that was taken can be taken again. */
  hasFailed?: boolean;
  onAddRoomPress: () => void;
  /** Puts the confirming button into the screen's header. */
  setSubmitButton: (button: ReactNode) => void;
};

/** A room is marked on the page, and taken with the button in the header. */
export const RoomChoice = ({
  isRoomsLoading,
  onSelectRoom,
  isLoading,
  hasFailed = false,
  setSubmitButton,
  ...picker
}: RoomChoiceProps) => {
  const [chosen, setChosen] = useState<string | null>(null);
  // One choice is sent once: the next takes another room.
  const [isSent, setIsSent] = useState(false);
  const choose = (id: string) => {
    setChosen(id);
    setIsSent(false);
  };
  const submit = () => {
    if (chosen === null) return;
    setIsSent(true);
    onSelectRoom(chosen);
  };

  return (
    <>
      <RoomPicker {...picker} isRoomsLoading={isRoomsLoading} activeRoomId={chosen} onPick={choose} />
      {!isRoomsLoading && (
        <SubmitButton
          title="Выбрать"
          submitHandle={submit}
          setButton={setSubmitButton}
          isDisabled={chosen === null || (isSent && !hasFailed)}
          isLoading={isLoading}
        />
      )}
    </>
  );
};
