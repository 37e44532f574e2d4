import {type ReactNode, useState} from 'react';
import {SelectList, type SelectListItem, SubmitButton} from '@/shared/ui/organisms';
import {LoadingPageTemplate, PageTemplate} from '@/shared/ui/templates';
import {AddRoomButton} from '@/widgets/rooms';

export type RoomSelectProps = {
  rooms: SelectListItem[];
  isRoomsLoading: boolean;
  onSelectRoom: (id: string) => void;
  onAddRoomPress: () => void;
  /** Puts the confirming button into the screen's header. */
  setSubmitButton: (button: ReactNode) => void;
};

export const RoomSelect = ({
  rooms,
  isRoomsLoading,
  onSelectRoom,
  onAddRoomPress,
  setSubmitButton,
}: RoomSelectProps) => {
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

  if (isRoomsLoading) return <LoadingPageTemplate />;
  return (
    <PageTemplate backgroundVariant="additional">
      <SelectList
        items={rooms}
        activeId={chosen}
        onSetActiveId={choose}
        ListFooterComponent={<AddRoomButton onPress={onAddRoomPress} />}
      />
      <SubmitButton
        title="Выбрать"
        submitHandle={submit}
        setButton={setSubmitButton}
        isDisabled={chosen === null || isSent}
      />
    </PageTemplate>
  );
};
