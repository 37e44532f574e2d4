/*
 * Renames or deletes one room, which it finds by id in the list of `useRooms`. A rename goes on to
 * the success page and a deletion, once confirmed, to the home of the settings; a failure of
 * either is told in a snack. If the room is missing from the list for another reason, the screen
 * leaves by itself.
 */
import {useState} from 'react';
import {useDeleteRoom, usePutUpdateRoom, useRooms} from '@/entities/room';
import {ChangeRoom} from '@/pages/change-room';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {useLeaveWhenGone} from '@/shared/lib/navigation';
import {useMove} from '@/shared/routes';
import {SubmitButton} from '@/shared/ui/organisms';
import {useHeaderButton} from '@/shared/ui/stack';
import type {RoomSettingsRoutes} from './routes';

export const ChangeRoomScreen = ({roomId}: {roomId: string}) => {
  useTrackScreenView({screenClass: 'settings', screen: 'roomSettingsRename'});
  const {to} = useMove<RoomSettingsRoutes>();
  const setSubmitButton = useHeaderButton();
  const {rooms, isLoading} = useRooms();
  const room = rooms.find(({id}) => id === roomId);
  // Kept from the first render, so a refreshed list doesn't change the name under the person who
  // is editing it.
  const [roomName] = useState(room?.name ?? '');
  const renaming = usePutUpdateRoom({onError: tellNotRenamed});
  const removal = useDeleteRoom({onError: tellNotRemoved});
  const leave = () => to('roomSettingsHome');
  // An absent room counts as gone only after the list has loaded. While a deletion runs the check
  // is held back, because its success calls `leave` itself and must not compete with a second
  // move.
  useLeaveWhenGone(!room && !isLoading && !removal.isLoading, leave);

  // Example for the taken names: "Kitchen" is renamed to "Hall", but the answer is lost. The
  // refreshed list says "Hall" and "Bedroom", yet the form is given "Kitchen" and "Bedroom", so
  // "Hall" can be sent again.
  return (
    <ChangeRoom
      roomName={roomName}
      // Once it is renamed, though the answer was lost, the new name is not taken by another.
      existedRoomNames={rooms.map(({id, name}) => (id === roomId ? roomName : name))}
      isRoomLast={rooms.length === 1}
      isRemoving={removal.isLoading}
      onUpdateName={({roomName}) =>
        renaming.send({id: roomId, name: roomName}, () => to('roomRenameSuccess'))
      }
      onRemove={() =>
        askToDelete(
          'Удалить комнату?',
          'Все устройства в этой комнате будут перемещены в другую комнату',
          () => removal.send(roomId, leave),
        )
      }
      renderSubmit={({handleSubmit, isSubmitDisabled}) => (
        <SubmitButton
          title="Сохранить"
          submitHandle={handleSubmit}
          setButton={setSubmitButton}
          isDisabled={isSubmitDisabled}
          isLoading={renaming.isLoading}
        />
      )}
    />
  );
};

/**
 * These constants may stand below the component because it reads them only when it renders, after
 * the whole module has run.
 */
const tellNotRenamed = snackOnFailure('Ошибка изменения комнаты. Попробуйте ещё раз.');
const tellNotRemoved = snackOnFailure('Ошибка удаления комнаты. Попробуйте ещё раз.');
