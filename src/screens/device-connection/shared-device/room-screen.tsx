/*
 * Lets the user choose a room for a device that was shared with him, and goes on once the choice
 * is stored. The rooms come from one query and the choice goes out through a mutation, each with
 * its own loading flag: the first is for the list, the second for the submit button.
 */
import {usePutDeviceRoom} from '@/entities/device';
import {useRooms} from '@/entities/room';
import {ShareDeviceRoom} from '@/pages/share-device-room';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {SubmitButton} from '@/shared/ui/organisms';
import {useHeaderButton} from '@/shared/ui/stack';
import type {AddingRoutes} from '../routes';
import {useAddingMove} from '../use-adding-move';

export const ConnectSharedDeviceRoomScreen = ({device}: AddingRoutes['connectSharedDeviceRoom']) => {
  useTrackScreenView({screenClass: 'shareDevice', screen: 'deviceRoom'});
  const {to, leaveFor} = useAddingMove();
  const setSubmitButton = useHeaderButton();
  const {rooms, isLoading: isRoomsLoading, onRetry} = useRooms();
  // A failed request only shows the snack. The step onward stands in the callback of `send`, so
  // the page stays and the room can be chosen again. That step passes no model, and the
  // instruction page is then offered by default.
  const {send, isLoading} = usePutDeviceRoom({onError: tellNotMoved});
  return (
    <ShareDeviceRoom
      rooms={rooms}
      isRoomsLoading={isRoomsLoading}
      onRetry={onRetry}
      onAddRoomPress={() => to('connectSharedDeviceRoomCreate')}
      onSelectRoom={roomId => send({deviceId: device.id, roomId}, () => leaveFor('connectDeviceAdded', {}))}
      renderSubmit={({handleSubmit, isSubmitDisabled}) => (
        <SubmitButton
          title="Выбрать"
          submitHandle={handleSubmit}
          setButton={setSubmitButton}
          isDisabled={isSubmitDisabled}
          isLoading={isLoading}
        />
      )}
    />
  );
};

/**
 * Defined below the component that uses it, which works because the component reads it only when
 * it renders, after the module has been evaluated.
 */
const tellNotMoved = snackOnFailure('Ошибка изменения комнаты. Попробуйте ещё раз.');
