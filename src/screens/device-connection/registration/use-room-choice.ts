/*
 * Hands a page the room list with its loading state and retry, a way on to making a room, and the
 * setter of the header button. No room is chosen or saved here.
 */
import {useRooms} from '@/entities/room';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useHeaderButton} from '@/shared/ui/stack';
import type {NamedDevice} from '../routes';
import {useAddingMove} from '../use-adding-move';

/** What every page needs on which a new device gets its room. */
export const useRoomChoice = (device: NamedDevice) => {
  useTrackScreenView({screenClass: 'addDevice', screen: 'deviceRoom'});
  const {to} = useAddingMove();
  const {rooms, isFresh, isLoading, onRetry} = useRooms();
  return {
    rooms,
    isFresh,
    isRoomsLoading: isLoading,
    onRetry,
    // The whole device goes along, as the params of `roomCreate` are the same `NamedDevice`; that
    // page can finish the adding by itself.
    onAddRoomPress: () => to('roomCreate', device),
    setSubmitButton: useHeaderButton(),
  };
};
